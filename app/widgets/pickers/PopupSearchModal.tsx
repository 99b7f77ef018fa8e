import { useEffect, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import type { StaffRecord } from '#/core/utils/ordering';
import type { ScreenProps } from '#/navigation/screen-props';
import { propertyActions } from '#/property/property-slice';
import { StaffAvatar } from '#/widgets/StaffAvatar';
import { SearchCard } from './SearchCard';
import { findEntries, type SearchData, searchKinds } from './search-lists';

/** Openers also tell the field, and how the device is held; neither is needed here. */
export interface PopupSearchParams extends Omit<SearchData, 'staff'> {
  rowData?: unknown;
  isLandscape?: boolean;
  /** "text_input_room", "text_input_location", "text_input_staff" or "pairing_code_table" */
  type?: string;
  /** Stand in the list beside the hotel's own staff. */
  autoStaff?: readonly StaffRecord[];
  keyboardType?: string;
  /** Gets the chosen text; of a member of the staff the name, the id, the picture and the status. */
  onPress?: (...answer: never[]) => void;
}

/** The list stays as it was at the opening: nobody moves away under a finger. Only an empty one fills itself. */
function useStaff(autoStaff: readonly StaffRecord[] = []) {
  const dispatch = useAppDispatch();
  const staffs = useAppSelector(({ property }) => property.requestStaffsPayload?.staffs);
  const [held] = useState(staffs);

  useEffect(() => {
    dispatch(propertyActions.requestStaffs());
  }, [dispatch]);

  return [...autoStaff, ...(held ?? staffs ?? [])];
}

/** Chooses a room, a place in the hotel or a member of its staff. */
export function PopupSearchModal({ navigation, route }: Pick<ScreenProps<'PopupSearchModal'>, 'navigation' | 'route'>) {
  const { type = '', autoStaff, keyboardType, onPress, ...data } = route.params ?? {};
  const staff = useStaff(autoStaff);
  const kind = searchKinds[type];
  const entries = kind?.entries({ ...data, staff }) ?? [];
  const close = () => navigation.goBack();

  return (
    <SearchCard
      placeholder={kind?.placeholder}
      isCentred={kind?.isCentred}
      keyboardType={keyboardType as TextInputProps['keyboardType']}
      find={(query) => findEntries(entries, query)}
      nameOf={({ name }) => name}
      renderSign={({ person }) => person && <StaffAvatar {...person} />}
      onChoose={({ answer }) => {
        onPress?.(...(answer as never[]));
        close();
      }}
      onClose={close}
    />
  );
}
