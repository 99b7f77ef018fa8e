/**
 * Signing in with an outside identity. Each provider gives its kit only to a hotel company that has registered its app
 * there, so this build has none: the calls answer as a kit does in an app that isn't registered.
 */
export class SocialSignInError extends Error {
  constructor(
    readonly kind: 'cancelled' | 'invalid-response' | 'failed' | 'not-configured',
    message: string,
  ) {
    super(message);
  }
}

export interface FacebookSession {
  userId: string;
  accessToken: string;
}

export interface LineSession {
  userId: string;
  accessToken: string;
  displayName?: string;
  pictureUrl?: string;
}

export interface AppleSession {
  identityToken?: string;
  authorizationCode?: string;
  /** Told on iOS only. */
  userId?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  /** What the request carried: another one means that somebody else's answer came back. */
  state?: string;
}

export interface MicrosoftRequest {
  issuer: string;
  clientId: string;
  redirectUrl: string;
  scopes: readonly string[];
}

const notConfigured = (provider: string) => async (): Promise<never> => {
  throw new SocialSignInError(
    'not-configured',
    `Signing in with ${provider} is not set up in this app. Please choose another way.`,
  );
};

export const facebook: {
  logIn(request: { permissions: readonly string[]; nonce: string }): Promise<FacebookSession>;
  logOut(): Promise<void>;
} = { logIn: notConfigured('Facebook'), logOut: async () => {} };

export const line: { logIn(): Promise<LineSession> } = { logIn: notConfigured('LINE') };

export const apple: { signIn(request: { nonce: string; state: string }): Promise<AppleSession> } = {
  signIn: notConfigured('Apple'),
};

export const microsoft: { signIn(request: MicrosoftRequest): Promise<{ accessToken: string }> } = {
  signIn: notConfigured('Microsoft'),
};
