import { accountActions } from '#/account/account-slice';
import { neighbourActions } from '#/account/session/neighbour-actions';
import { authenticationType } from '#/core/presets';
import { currentState } from '#/core/state/store';
import { checkPropertyLogin } from '#/core/utils/account-routes';

interface Typed {
  email: string;
  password: string;
}

/** What the sign-in button sends for what was typed: a person's sign-in, or that of somebody setting up a tablet. */
export function signInRequest({ email, password }: Typed, state = currentState()) {
  // Keyboards like to put a space after what they complete.
  const typed = { email: email.trim(), password };
  if (checkPropertyLogin(typed.email).status && password) return neighbourActions.mobileSignInRequest(typed);
  const account = { provider: 'email', ...typed } as const;
  const type = authenticationType(state);
  if (type === 'DEZ' || type === 'Cendyn') return accountActions.requestBackgroundLogin(account);
  if (email.includes('@')) return accountActions.requestLogin(account);
  return typed.email && password ? neighbourActions.mobileSignInRequest(typed) : undefined;
}
