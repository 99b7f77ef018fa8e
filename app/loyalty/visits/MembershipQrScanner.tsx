import { useLayoutEffect, useRef } from 'react';
import { checkEnableMembershipNote } from '#/core/presets';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { replace } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { ScannerPage } from '#/widgets/ScannerPage';
import { membershipActions } from '../membership-slice';

/** Staff scan the code on a member's card, and get to see who that is. */
export function MembershipQrScanner({ navigation }: Pick<ScreenProps<'MembershipQrScanner'>, 'navigation'>) {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ membership }) => Boolean(membership.membershipScannerFetching));
  const member = useAppSelector(({ membership }) => membership.membershipScannerPayload);
  const error = useAppSelector(({ membership }) => membership.membershipScannerError);
  /** The code is still in view while the person reads that it's none: nobody needs to hear that twice. */
  const isTelling = useRef(false);

  // Before anything can be read: it would take away what the first code brings.
  useLayoutEffect(() => {
    dispatch(membershipActions.resetMembershipFetching());
  }, [dispatch]);

  useChanged(member, () => {
    if (!member || !navigation.isFocused()) return;
    if (checkEnableMembershipNote()) return replace('MembershipGuestProfile');
    replace('GuestMemberUserProfile');
    dispatch(membershipActions.requestMembershipTracking({ membershipId: member.id }));
  });

  useChanged(error, () => {
    if (!error || !navigation.isFocused()) return;
    isTelling.current = true;
    const goOn = () => {
      isTelling.current = false;
    };
    const isOffline = error === translate('PLEASE_CHECK_YOUR_INTERNET');
    showAlert(translate('ALERT'), isOffline ? error : `${translate('INVALID_QR')}\n${translate('PLEASE_TRY_AGAIN')}`, [
      { text: translate('OK'), onPress: goOn },
    ]);
  });

  return (
    <ScannerPage
      title="QR Member"
      navigation={navigation}
      isBusy={isBusy}
      onRead={(membershipId) => {
        if (!isTelling.current) dispatch(membershipActions.requestMembershipScanner({ membershipId }));
      }}
    />
  );
}
