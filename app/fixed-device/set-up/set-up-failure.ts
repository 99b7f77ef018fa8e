/*
 * Turns whatever a failed step left behind into a text and shows it in an alert.
 */
import { reasonOf } from '#/core/backend/failure-reason';
import { translate } from '#/i18n/translate';
import { showAlert } from '#/platform/touch/alert';
import type { SetUpFailure } from './set-up-slice';

/** The backend's own words where it had some. */
export const textOfFailure = (failure: SetUpFailure) => reasonOf(String(failure));

/**
 * The scanner relies on onPress to take codes again.
 */
export const showFailure = (failure: SetUpFailure, onPress?: () => void) =>
  showAlert(translate('ALERT'), textOfFailure(failure), [{ text: 'OK', onPress }]);
