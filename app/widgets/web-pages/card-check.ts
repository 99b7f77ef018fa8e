/*
 * Follows the payment check for a deposit and turns its outcome into a stored card, a name
 * mismatch or an apology. The hook clears the old check on mount, its check function starts a new
 * one, and the moment when fetching stops sets off finish. The service's answer is read as unknown
 * data, step by step, so a missing part yields no card instead of an exception.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { showAlert } from '#/platform/touch/alert';
import { type CreditCard, preCheckinActions } from '#/pre-checkin/pre-checkin-slice';

/**
 * Null is ruled out by hand because its typeof is "object" too. Arrays pass, which the index in
 * the path below relies on.
 */
const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
const field = (value: unknown, name: string | number) =>
  isRecord(value) ? (value as Record<string | number, unknown>)[name] : undefined;

const text = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** The card that the payment service has taken a deposit from; nothing when its answer holds none. */
export function cardOf(payload: unknown): CreditCard | undefined {
  const path = ['windcave_transaction_response', 'transactions', 0, 'card'];
  // A missing step gives undefined, and so does each one after it. With an empty list of
  // transactions, index 0 finds nothing, the number becomes an empty text and no card is returned.
  const card = path.reduce<unknown>(field, payload);
  const number = text(field(card, 'cardNumber'));
  if (!number) return undefined;
  // Only the last four characters are kept: "411111......1234" becomes "1234". The expiry holds
  // the year alone, so 29 becomes "29", or "0" when there is none.
  return {
    card_holder_name: text(field(card, 'cardHolderName')),
    card_number: number.slice(-4),
    exp: text(field(card, 'dateExpiryYear')) || '0',
  };
}

/**
 * Milliseconds between going back and opening the next screen, so that the two moves don't fall
 * together.
 */
const LEAVING = 300;

/** Follows the check of a deposit that was paid on the page, and leaves with its outcome. */
export function useCardCheck(node: Partial<GuestServiceNode> | undefined, back: () => void) {
  const dispatch = useAppDispatch();
  const isChecking = useAppSelector(({ preCheckin }) => Boolean(preCheckin.windcavePaymentTransactionFetching));
  // On mount nothing is being checked either; without this memory that would pass for a check that
  // has just ended.
  const wasChecking = useRef(false);

  const finish = useEffectEvent(() => {
    // Read from the store when the check ends, so the component renders again for a change of
    // isChecking but not for each of these.
    const {
      windcavePaymentTransactionStatusPayload: payload,
      windcavePaymentTransactionStatusError: refusal,
      windcavePaymentTransactionError: failure,
    } = currentState().preCheckin;
    // A check can stop without any outcome, for instance when it is reset; the guest then stays on
    // the page.
    if (!payload && !refusal && !failure) return;

    const card = cardOf(payload);
    if (card) {
      dispatch(preCheckinActions.addCreditCardData(card));
      back();
    } else if (refusal === 'VERIFICATION_NAME_MISMATCH') {
      // Goes back first, since the loading screen is to open over the one before this page. The
      // alert below works the other way round and leaves only when it is answered.
      back();
      const screen = { goToBasicInformation: false, node: node ?? {}, navigateTo: 'verificationNameMisMatch' };
      setTimeout(() => navigate('ReservationLoadingScreen', screen), LEAVING);
    } else {
      showAlert(translate('SORRY'), translate('WE_ARE_SORRY_BUT_SOMETHING'), [
        { text: translate('OK'), onPress: back },
      ]);
    }
  });

  // A check left running elsewhere is none of this page's.
  useEffect(() => {
    dispatch(preCheckinActions.resetWindcavePaymentTransaction());
  }, [dispatch]);

  useEffect(() => {
    // The comparison must come before the ref is updated; the other way round both would always be
    // equal and finish would never run.
    if (wasChecking.current && !isChecking) finish();
    wasChecking.current = isChecking;
  }, [isChecking]);

  const check = () => dispatch(preCheckinActions.requestWindcavePaymentTransaction());
  return { isChecking, check };
}
