import { View } from 'react-native';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { sendEmail } from '#/core/utils/links';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { buttonStylePreset } from '#/theme/preset-looks';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './ConversationList.styles';

const HINT = { color: color.titleTextColor, style: styles.hint };

/** Where else a guest can ask. */
export function ListFooter() {
  const presets = useAppSelector(switchLevelPresets);
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  const byMail = presets?.app_feature_enable_email_inquires as { enable?: boolean; email?: string } | undefined;
  const ink = getPresetByKey(null, presets, 'app_brand_text_call_to_action', color.white);
  return (
    <View style={styles.footer}>
      <AppText {...HINT}>MESSAGE_FOOTER</AppText>
      <AppText noTranslate {...HINT}>
        {`${translate('CLICK')}  `}
        <Icon name="search-plus" size={16} color={color.titleTextColor} />
        {`  ${translate('MESSAGE_CLICK')}`}
      </AppText>
      {byMail?.enable && (
        <>
          <AppText noTranslate {...HINT}>
            {translate('OR').toLowerCase()}
          </AppText>
          <AppText {...HINT}>MESSAGE_FOOTER_GLOBAL</AppText>
          <View style={styles.band}>
            <AppButton
              label="EMAIL_INQUIRES"
              uppercase
              preset={buttonStylePreset()}
              size={isLandscape ? '50%' : '75%'}
              style={styles.button}
              textStyle={styles.buttonText}
              iconStyle={styles.envelope}
              icon={{ type: 'font-awesome', name: 'envelope', color: ink }}
              bgColor={getPresetByKey(null, presets, 'app_brand_color_primary', color.primary)}
              textButtonColor={ink}
              onPress={() => sendEmail(byMail.email || config.inquiryEmail)}
            />
          </View>
        </>
      )}
    </View>
  );
}
