import { checkEmail, containsSpecialChar, noSpecialCharAndNumber } from '#/core/utils/validation';
import { type TranslationKey, translate } from '#/i18n/translate';
import type { AccountForm } from './account-form';

/** Why a form can't be sent yet; a fault of the terms shows beside them. */
export type Fault = { text: string; isOfTerms?: boolean };

const fault = (key: TranslationKey): Fault => ({ text: translate(key) });

/** Nobody is asked to mend what they can't change. */
function faultOfPerson({ record, isLocked, isApple }: AccountForm) {
  const isBadName = (field: 'first_name' | 'last_name') => {
    const name = record[field] ?? '';
    return !isLocked[field] && (!name || (!isApple && Boolean(noSpecialCharAndNumber(name))));
  };
  if (isBadName('first_name')) return fault('FIRST_NAME_CONTAIN_SPECIAL_CHARACTER');
  if (isBadName('last_name')) return fault('LAST_NAME_CONTAIN_SPECIAL_CHARACTER');
  const isBadEmail = !isLocked.email && !checkEmail(record.email?.trim() ?? '');
  return isBadEmail ? fault('EMAIL_CONTAIN_SPECIAL_CHARACTER') : undefined;
}

/** A new password takes the present one and its own repetition; the present one alone changes nothing. */
function isHalfFilled({ current_password, password, confirm_password }: AccountForm['record']) {
  const isAllThere = current_password && password && confirm_password;
  return !isAllThere && Boolean(password || confirm_password);
}

function faultOfUpdate(form: AccountForm): Fault | undefined {
  const { record, isLoyalty, isSocial, isLocked } = form;
  if (isHalfFilled(record)) return fault('PASSWORD_CAN_NOT_BLANK');
  if (!isLoyalty) return undefined;
  if (record.password) {
    const isGood = containsSpecialChar(record.password);
    return isGood ? undefined : { text: `New ${translate('PASSWORD_CONTAIN_SPECIAL_CHARACTER')}` };
  }
  if (!record.title && !isSocial && !isLocked.title) return fault('PLEASE_SELECT_TITLE');
  return faultOfPerson(form);
}

/** Only the loyalty programme's rules are known here; for its own accounts the backend judges what was typed. */
export function checkForm(form: AccountForm, hasAgreed: boolean): Fault | undefined {
  const { record, isEditing, isLoyalty } = form;
  if (isEditing) return faultOfUpdate(form);
  if (!hasAgreed) return { ...fault(isLoyalty ? 'TERMS_ERROR_DEZ' : 'TERMS_ERROR'), isOfTerms: true };
  if (!isLoyalty) return undefined;
  if (record.password && !containsSpecialChar(record.password)) return fault('PASSWORD_CONTAIN_SPECIAL_CHARACTER');
  return record.title ? faultOfPerson(form) : fault('PLEASE_SELECT_TITLE');
}
