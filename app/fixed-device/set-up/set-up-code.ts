/**
 * The account in a hotel's set-up code, "scheme://fixeddevicesetup/000-12/secret"; 'none' for any other code, nothing for
 * one that isn't whole.
 */
export function accountInCode(text: string) {
  if (!text.includes('fixeddevicesetup')) return 'none';
  const [, , , email, password] = text.split('/');
  return email && password ? { email, password } : undefined;
}
