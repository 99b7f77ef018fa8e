import { Image } from 'expo-image';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { deepReplace } from '#/navigation/navigation-service';
import { imageRegistry } from '#/theme/image-registry';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { styles } from './RefreshAppWaiting.styles';

/** Covers a tablet that changes hands; it leaves when that has ended, also where it ended before this could be seen. */
export function RefreshAppWaiting() {
  const isRestarting = useAppSelector(({ metaInfo }) => metaInfo.restartAppFetching);
  useEffect(() => {
    if (!isRestarting) deepReplace('MainScreen');
  }, [isRestarting]);

  return (
    <View style={styles.screen}>
      <StatusBarStyle screenName="waiting-page" />
      <Image
        source={imageRegistry.reloadApp}
        accessibilityLabel={translate('JUST_ONE_MOMENT')}
        contentFit="contain"
        style={styles.picture}
      />
    </View>
  );
}
