/** Words of a text that lead somewhere: to a web address, or to one of the app's legal pages. */
export interface TermsLink {
  text: string;
  target: string;
  isLegalPage: boolean;
}

const GROUP = /\{(.*?)\}/;

function readRun(run: string): string | TermsLink {
  if (!run.includes('|')) return run;
  const [text = '', target = '', kind = ''] = run.replace(/[{}]/g, '').split('|');
  return { text, target, isLegalPage: kind.replaceAll('.', '') === 'POPUP' };
}

/** Reads a text such as "I accept the {Privacy Policy|PRIVACY_POLICY_DETAIL|POPUP}." */
export const readTerms = (text: string) => (GROUP.test(text) ? text.split(GROUP).filter(Boolean).map(readRun) : [text]);
