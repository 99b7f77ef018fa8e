import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState, useAppDispatch, useAppSelector } from '#/core/store';
import { propertyActions } from '#/property/property-slice';
import type { SelectionField } from '#/widgets/form/form-field';
import { guestRequestActions } from './guest-request-slice';
import { offerTypesOfWork, workingFields } from './working-fields';

/** True while the phone's own keyboard covers the lower part of the screen. */
export function useKeyboardShown() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isShown;
}

function openFields(node?: GuestServiceNode) {
  const selections = (node?.data?.selections ?? []) as SelectionField[];
  return workingFields(selections, { title: currentState().account.info?.title });
}

/** The form's fields as they were when the screen opened; what they choose from comes in meanwhile. */
export function useRequestForm(node?: GuestServiceNode) {
  const dispatch = useAppDispatch();
  const [fields] = useState(() => openFields(node));
  const typesOfWork = useAppSelector(
    ({ guestRequest }) => guestRequest.membershipOptionsPayload?.options?.type_of_work,
  );
  offerTypesOfWork(fields, typesOfWork);

  useEffect(() => {
    dispatch(guestRequestActions.requestMembershipOptions());
    dispatch(propertyActions.requestStaffs());
    const types = fields.map(({ selection_type }) => selection_type);
    if (types.includes('text_input_room')) {
      dispatch(propertyActions.clearRoomNumbers());
      dispatch(propertyActions.requestRoomNumbers());
    }
    if (types.includes('text_input_location')) dispatch(propertyActions.requestLocations());
  }, [dispatch, fields]);

  return fields;
}

type Signatures = Partial<Record<number, string>>;

/** The paths of what was signed, by the position of the field; a new signature takes the place of the earlier one. */
export function useSignatures(returned?: { id: number; signature: string }) {
  const [signatures, setSignatures] = useState<Signatures>({});
  useEffect(() => {
    if (returned) setSignatures((held) => ({ ...held, [returned.id]: returned.signature }));
  }, [returned]);
  return signatures;
}
