import { currentState } from '#/core/state/store';

/** The person has changed their mind: nothing went wrong. */
const CANCELLED = /User cancelled or interrupted|LOGIN_CANCELLED/;

/** Why the last sign-in with an outside identity ended; nothing while one is under way. */
export function socialFailure({ account } = currentState()) {
  const { loginFetching, loginProvider, loginError, jobIdError, socialLoginError, userSocialLoginError } = account;
  if (loginFetching) return undefined;
  const errors = {
    line: [userSocialLoginError],
    apple: [jobIdError, socialLoginError],
    facebook: [loginError, jobIdError, socialLoginError],
  }[loginProvider as string];
  // A whole reply stands for somebody new, whom the sign-up form welcomes.
  const text = errors?.find((error) => typeof error === 'string' && error) as string | undefined;
  return text && !CANCELLED.test(text) ? text : undefined;
}
