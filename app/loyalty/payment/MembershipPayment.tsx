/*
 * Shows one screen in three stages: the fee that is due, a payment that went through and one that
 * didn't. The route's parameter alone picks the stage, and the stage picks texts, lines and what
 * the button does. Pressing it while the fee is due starts the worker's payment. usePayment
 * watches the state for how that ends, then opens the web page or an alert. The result comes back
 * later as a new route parameter.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { getPresetByKey } from '#/core/presets';
import { useChanged } from '#/core/screen-hooks';
import type { RootState } from '#/core/state/root';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { navigate, navigateToBottomTab, push } from '#/navigation/navigation-service';
import type { Navigation, ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { currencyFormat } from '#/shop/money';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { membershipActions } from '../membership-slice';
import { styles } from './MembershipPayment.styles';

interface Stage {
  title: TranslationKey;
  subtitle: TranslationKey;
  button: TranslationKey;
}

/**
 * Checked with satisfies, so the three keys stay known to the compiler and must match what stageOf
 * returns, while each entry still has to be a full Stage.
 */
const STAGES = {
  due: { title: 'MEMBERSHIP_TITLE', subtitle: 'MEMBERSHIP_SUBTITLE', button: 'MEMBERSHIP_BUTTON_TEXT' },
  paid: {
    title: 'MEMBERSHIP_TITLE_SUCCESS',
    subtitle: 'MEMBERSHIP_SUBTITLE_SUCCESS',
    button: 'MEMBERSHIP_BUTTON_TEXT_SUCCESS',
  },
  failed: {
    title: 'MEMBERSHIP_TITLE_UNSUCCESSFUL',
    subtitle: 'MEMBERSHIP_SUBTITLE_UNSUCCESSFUL',
    button: 'MEMBERSHIP_BUTTON_TEXT_UNSUCCESSFUL',
  },
} satisfies Record<string, Stage>;

/**
 * Nothing or an empty word means the payment is still to come. "success" gives "paid", and any
 * other word, such as "failed" or "cancelled", gives "failed".
 */
const stageOf = (result?: string) => (result ? (result === 'success' ? 'paid' : 'failed') : 'due');

/**
 * Membership fields may hold anything, so only text and numbers get through: 120 becomes "120",
 * while null or an object becomes nothing instead of "[object Object]".
 */
const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** The membership's level, what it costs to join, and what it costs. */
function feeLines({ account }: RootState) {
  const { name, registration_fee, membership_fee, currency_code } = account.info?.membership ?? {};
  // Puts label, currency and amount in one line, such as "Membership fee € 120".
  const price = (label: TranslationKey, fee: unknown) =>
    `${translate(label)} ${currencyFormat(textOf(currency_code))} ${textOf(fee)}`;
  // A registration fee that is missing or the number 0 leaves its line out, and so does an empty
  // name. The membership fee comes last, because the screen sets its last line larger.
  return [
    textOf(name).toUpperCase(),
    registration_fee ? price('MEMBERSHIP_REGISTRATION_PRICE', registration_fee) : '',
    price('MEMBERSHIP_PRICE_TAG', membership_fee),
  ].filter(Boolean);
}

const tellFailure = () => showAlert(translate('ALERT'), translate('SOMETHING_WENT_WRONG'), [{ text: translate('OK') }]);

/** Opens the page to pay on once it is ready. Only the screen in front answers. */
function usePayment(navigation: Navigation, title: string) {
  const dispatch = useAppDispatch();
  // The two flags belong to the two steps: this one to asking for the payment, the next one to
  // waiting for its page.
  const isUnderWay = useAppSelector(({ membership }) => Boolean(membership.payPlusPaymentFetching));
  const isPreparing = useAppSelector(({ membership }) => Boolean(membership.payPlusPaymentStatusFetching));

  useEffect(() => {
    dispatch(membershipActions.isMembershipPaymentFirstTimeOpen(true));
  }, [dispatch]);

  // The flag changes at the start as well as at the end, so the stored error decides whether there
  // is something to tell.
  useChanged(isUnderWay, () => {
    if (navigation.isFocused() && currentState().membership.payPlusPaymentError) tellFailure();
  });
  useChanged(isPreparing, () => {
    // Read from the store at the moment of the change, so the payload and the error belong to the
    // same state.
    const { membership, property } = currentState();
    // Several payment screens may be mounted at once. Without this check each of them would show
    // the alert or push a page of its own.
    if (!navigation.isFocused()) return;
    if (membership.payPlusPaymentStatusError) tellFailure();
    // Also stops here when polling has just begun or has failed, as neither leaves a page to open.
    if (!membership.payPlusPaymentStatusPayload) return;
    // The page of an earlier payment may still be open, and shows how that one ended.
    push('OpenWebView', {
      url: membership.payPlusPaymentStatusPayload.payment_link ?? '',
      presets: property.presets,
      closeButtonOnRight: true,
      title,
      bottomBar: false,
    });
  });
  return isUnderWay;
}

/** A membership counts from its first payment: what it costs, the way to pay, and later how that went. */
export function MembershipPayment({ navigation, route }: ScreenProps<'MembershipPayment'>) {
  const dispatch = useAppDispatch();
  const stage = stageOf(route.params?.membershipPaymentStatus);
  const title = translate('MEMBERSHIP_PAYMENT').toUpperCase();
  const isBusy = usePayment(navigation, title);

  // feeLines builds a new array on each call. Comparing its entries keeps the screen from
  // rendering again at every change of the store.
  const fees = useAppSelector(feeLines, shallowEqual);
  const isLandscape = useAppSelector(({ metaInfo }) => Boolean(metaInfo.isLandscape));
  // The colors of the chosen property go first, and those of the brand stand in when there is no
  // property.
  const presets = useAppSelector(({ property, brand }) => property.presets ?? brand.presets);
  // Unlike the other colors, the busy sign takes the brand's even where the property has its own.
  const spinner = useAppSelector(({ brand }) =>
    getPresetByKey(null, brand.presets, 'app_brand_color_primary', color.primary),
  );
  const tint = (key: string) => getPresetByKey(presets, null, key, color.primary);
  const barColor = tint('app_top_nav_bg_color');

  const { title: heading, subtitle, button } = STAGES[stage];
  // Translated here and shown with noTranslate, since the policy has to be joined on below the
  // subtitle.
  const text =
    stage === 'due'
      ? `${translate(subtitle)}\n\n\n${translate('MEMBERSHIP_CANCELLATION_POLICY_AND_ADDRESS')}`
      : translate(subtitle);
  // Either the fees or the heading with the result. The texts also serve as React keys, so two
  // lines of one list must not read the same.
  const lines =
    stage === 'due'
      ? fees
      : [translate('PAYMENT_STATUS'), translate(stage === 'paid' ? 'APPROVED' : 'UNABLE_APPROVE').toUpperCase()];

  // One action for each stage, picked at once. "failed" goes to this same screen without a result,
  // which makes the stage "due" again, and the guest can pay from there.
  const press = {
    due: () => dispatch(membershipActions.requestPayPlusPayment()),
    paid: () => navigateToBottomTab('UserProfile'),
    failed: () => navigate('MembershipPayment'),
  }[stage];

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="membership-payment-screen" backgroundColor={barColor} />
      <TopBar
        title={title}
        removeLeftIcon
        icons={stage === 'due' ? ['close-button'] : undefined}
        primaryColor={barColor}
        navigation={navigation}
      />
      <View style={[styles.page, isLandscape && styles.sideBySide]}>
        <ImagesComponent
          source={imageRegistry.membershipPaymentImage}
          resizeMode="contain"
          style={isLandscape ? styles.pictureBeside : styles.pictureAbove}
        />
        <ScrollView style={styles.texts} contentContainerStyle={styles.content}>
          <AppText role="heading" preset="GUEST_REQ_TITLE" color={tint('app_home_list_item_title_color')}>
            {heading}
          </AppText>
          <AppText noTranslate preset="GUEST_REQ_SUBTITLE" color={tint('app_home_list_item_subtitle_color')}>
            {text}
          </AppText>
          <View style={styles.lines}>
            {lines.map((line, index) => (
              <AppText
                key={line}
                noTranslate
                numberLines={2}
                color={tint('app_home_list_item_subtitle_color')}
                style={[styles.line, index === lines.length - 1 && styles.price]}
              >
                {line}
              </AppText>
            ))}
          </View>
        </ScrollView>
      </View>
      <AppButton
        preset="FULL_WIDTH_BUTTON"
        label={button}
        uppercase
        resourceType="Property"
        bgColor={tint('app_home_color_primary')}
        onPress={press}
      />
      {isBusy && <BusyLayer color={spinner} veil={color.blackOpacity20Percent} />}
    </SafeAreaView>
  );
}
