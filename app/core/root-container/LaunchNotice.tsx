import { useState } from 'react';
import { View } from 'react-native';
import { reasonOf } from '#/core/backend/failure-reason';
import type { MetaInfoState } from '#/core/meta-info-slice';
import { useAppSelector } from '#/core/state/store';
import { useLanguage } from '#/i18n/translate';
import { AppText } from '#/widgets/AppText';
import { styles } from '../RootContainer.styles';

/** The last failure, for as long as no attempt has succeeded. */
function useLaunchFailure({ mobileLaunchError, mobileLaunchFetching }: MetaInfoState) {
  const [failure, setFailure] = useState('');
  const current = mobileLaunchError || (mobileLaunchFetching ? failure : '');
  if (current !== failure) setFailure(current);
  return current;
}

/** These say so themselves, and have at their foot what the guest writes. */
const TELL_THEMSELVES = ['guest-chat'];

/** The newest message is at their foot, with the way to send it again. */
const TOLD_ABOVE = ['chat-window'];

/** Stands at the foot of nearly every screen while the hotel can't be reached; nothing needs to be done about it. */
export function LaunchNotice() {
  useLanguage();
  const metaInfo = useAppSelector((state) => state.metaInfo);
  const failure = useLaunchFailure(metaInfo);
  const { onScreenName = '' } = metaInfo;
  const isTold = TELL_THEMSELVES.includes(onScreenName);
  return (
    <View
      role="status"
      aria-live="polite"
      style={[styles.noticeArea, TOLD_ABOVE.includes(onScreenName) && styles.noticeAbove]}
    >
      {failure && !isTold ? (
        <View style={styles.notice}>
          <AppText noTranslate preset="INSTRUCTION_MEDIUM" style={styles.noticeText}>
            {reasonOf(failure, metaInfo.internetOn)}
          </AppText>
        </View>
      ) : null}
    </View>
  );
}
