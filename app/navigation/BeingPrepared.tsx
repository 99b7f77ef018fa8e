import { translate, useLanguage } from '#/i18n/translate';
import { Notice } from './Notice';
import { goBack } from './navigation-service';

/** "OpenWebView" → "Open Web View" */
const inWords = (name: string) => name.replace(/(?!^)(?=[A-Z][a-z])|(?<=[a-z])(?=[A-Z\d])/g, ' ');

/** Stands for every screen that this build doesn't have yet. */
export function BeingPrepared({ route }: { route?: { name: string } }) {
  useLanguage();
  return (
    <Notice
      title={inWords(route?.name ?? '')}
      text="This page is being prepared."
      buttons={[{ label: translate('GO_BACK'), onPress: goBack }]}
    />
  );
}
