import { useState } from 'react';
import { View } from 'react-native';
import type { MetaInfoState } from '#/core/meta-info-slice';
import { useAppSelector } from '#/core/store';
import { type TranslationKey, translate, useLanguage } from '#/i18n/translate';
import { AppText } from '#/widgets/AppText';
import { styles } from '../RootContainer.styles';

const isOwnName = (error: string) => /^[A-Z_]+$/.test(error) || error === 'Failed';

/** Says in words why the hotel's data couldn't be had: what the backend said, or what kept it from answering. */
export function reasonOf(error: string, internetOn?: boolean) {
  if (!isOwnName(error)) return error;
  const isUnreachable = error === 'NETWORK_ERROR' || error === 'TIMEOUT_ERROR';
  const key: TranslationKey = !isUnreachable
    ? 'SOMETHING_WRONG'
    : internetOn === false
      ? 'NO_INTERNET'
      : 'SOMETHING_WENT_WRONG';
  return translate(key);
}

/** The last failure, for as long as no attempt has succeeded. */
function useLaunchFailure({ mobileLaunchError, mobileLaunchFetching }: MetaInfoState) {
  const [failure, setFailure] = useState('');
  const current = mobileLaunchError || (mobileLaunchFetching ? failure : '');
  if (current !== failure) setFailure(current);
  return current;
}

/** Stands at the foot of every screen while the hotel can't be reached; nothing needs to be done about it. */
export function LaunchNotice() {
  useLanguage();
  const metaInfo = useAppSelector((state) => state.metaInfo);
  const failure = useLaunchFailure(metaInfo);
  return (
    <View role="status" aria-live="polite" style={styles.noticeArea}>
      {failure ? (
        <View style={styles.notice}>
          <AppText noTranslate preset="INSTRUCTION_MEDIUM" style={styles.noticeText}>
            {reasonOf(failure, metaInfo.internetOn)}
          </AppText>
        </View>
      ) : null}
    </View>
  );
}
