/*
 * Draws one form for two routes, making an account and editing it. The page holds only what the
 * guest has changed; in each render that is combined with the account's data into a form, which
 * says what to show, what is locked and which parts are there. Fields and sub-screens report
 * partial changes, which are merged into those held. Sending, the busy flag and the error about
 * the terms come from the submission hook, which gets the form of the current render.
 */
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, Pressable, ScrollView, Switch, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { setFireBaseAnalytics } from '#/core/analytics';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { fieldOf, getPresetByKey } from '#/core/presets';
import { useKeyboardShown } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { optionalText, translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { Dropdown } from '#/widgets/fields/Dropdown';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { navigatePrivacy, navigateTerms } from '#/widgets/web-pages/legal-pages';
import { TermsAndPrivacy } from '#/widgets/web-pages/TermsAndPrivacy';
import { AvatarField } from './AvatarField';
import { type AccountForm, accountForm, changeLanguage, type FormChanges } from './account-form';
import { FormField } from './FormField';
import { styles } from './SignUp.styles';
import { useSubmission } from './use-submission';

const { tremonaPrivacyOptions, signUp: look } = typography.style;

/** What a new guest may ask for: a brand's flag → the caption, and what the account keeps. */
const OPTIONS = {
  offer_annoucements: ['WOULD_YOU_LIKE_TO_RECEIVE_OFFER', 'subscribe_offers'],
  subscribe_newsletter: ['WOULD_YOU_LIKE_TO_SUBSCRIBE', 'subscribe_newsletter'],
  receive_partner_offers: ['SUBSCRIBE_OFFER', 'partner_offers'],
} as const;

/**
 * Parts of the page read from the form and write through change. They keep nothing themselves, so
 * a part that comes and goes loses no input.
 */
interface PartProps {
  form: AccountForm;
  change: (changes: FormChanges) => void;
}

/**
 * A switch writes to the account's field, not to the brand's flag: the one shown for
 * offer_annoucements turns subscribe_offers on and off. A field not yet set shows as off, and the
 * first press makes it true.
 */
function Options({ form: { record }, change }: PartProps) {
  const presets = useAppSelector(switchLevelPresets);
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  // The brand's presets decide which of the options appear; the order stays that of the table.
  const offered = Object.entries(OPTIONS).filter(([flag]) =>
    fieldOf(presets?.app_user_preferences_included_sections, flag),
  );
  return offered.map(([flag, [caption, field]]) => (
    <View key={flag}>
      <View style={styles.option}>
        <AppText style={styles.optionText}>{caption}</AppText>
        <Switch
          aria-label={translate(caption)}
          value={Boolean(record[field])}
          onValueChange={() => change({ [field]: !record[field] })}
          thumbColor={color.white}
          trackColor={{ false: color.borderGray, true: brandColor }}
        />
      </View>
      {field === 'subscribe_newsletter' && config.enableCompanyApp && (
        <AppText style={styles.note}>EMAIL_ABOUT_DEZ</AppText>
      )}
    </View>
  ));
}

/**
 * Gets the whole form spread into its props and uses one value of it. Only a loyalty sign-in lists
 * the rule about special characters.
 */
function PasswordRules({ isLoyalty }: AccountForm) {
  // Entries may be empty or false; those drop out when the lines are joined, so no blank bullet is
  // left.
  const rules = [
    optionalText('PASSWORD_RULES_TOP'),
    translate('PASSWORD_CONTAIN_LOWER_CASE'),
    translate('PASSWORD_CONTAIN_UPPER_CASE'),
    isLoyalty && translate('PASSWORD_SPECIAL_CHARACTER'),
    translate('PASSWORD_CHARACTER'),
    translate('PASSWORD_CONTAIN_NUMBER'),
  ];
  // Stars at the start of a translated rule give way to a bullet: "**One digit" becomes "• One
  // digit". The pattern also matches no stars at all, so a rule without them gets its bullet too.
  return (
    <View>
      <AppText noTranslate style={[styles.note, look.textPasswordRules ?? { fontWeight: '600' }]}>
        {`${translate('PASSWORD_RULES')}: `}
      </AppText>
      <AppText noTranslate style={styles.note}>
        {rules.flatMap((rule) => (rule ? [rule.replace(/^\**/, '• ')] : [])).join('\n')}
      </AppText>
    </View>
  );
}

/**
 * The brand's style picks one of two pairs of captions. The chosen key is both the text of the
 * link and the title handed on to the page it opens, so the two agree.
 */
function LegalLinks() {
  const presets = useAppSelector(switchLevelPresets) ?? undefined;
  const [terms, privacy] = tremonaPrivacyOptions
    ? (['TERMS_OF_USE', 'PRIVACY_STATEMENT'] as const)
    : (['TOS', 'PRIVACY_POLICY'] as const);
  return (
    <View testID="talvenTerms" style={styles.terms}>
      <AppText style={styles.link} onPress={() => navigateTerms(terms, presets)}>
        {terms}
      </AppText>
      <AppText style={styles.text}>SYMBOL_AND</AppText>
      <AppText style={styles.link} onPress={() => navigatePrivacy(privacy, presets)}>
        {privacy}
      </AppText>
    </View>
  );
}

/**
 * Editing shows three fields, with the current password first and kept apart in current_password;
 * a new account shows two. The new password and its repetition use the same record fields in both
 * cases, and only their labels differ.
 */
function Passwords({ form: { record, isEditing }, change }: PartProps) {
  // Tells a password manager to suggest a new password here instead of filling in the stored one.
  // The constant type keeps the word a literal, as the input's prop asks for.
  const kind = { password: true, autoComplete: 'new-password' } as const;
  return (
    <>
      {isEditing && (
        <FormField
          label="PASSWORD"
          password
          autoComplete="current-password"
          value={record.current_password}
          onChange={(current_password) => change({ current_password })}
        />
      )}
      <FormField
        {...kind}
        label={isEditing ? 'NEW_PASSWORD' : 'PASSWORD'}
        value={record.password}
        onChange={(password) => change({ password })}
      />
      <FormField
        {...kind}
        label={isEditing ? 'CONFIRM_NEW_PASSWORD' : 'CONFIRM_PASSWORD'}
        value={record.confirm_password}
        onChange={(confirm_password) => change({ confirm_password })}
      />
    </>
  );
}

/** Makes an account, and edits it: the name of the route decides. */
export function SignUp({ navigation, route }: Pick<ScreenProps<'SignUp'>, 'navigation' | 'route'>) {
  // Settled by the route, so it stays the same for as long as the screen is open.
  const isEditing = route.name === 'EditProfile';
  // Starts empty and holds only what was touched here; untouched fields go on following the
  // account's data.
  const [changes, setChanges] = useState<FormChanges>({});
  const [hasAgreed, setAgreed] = useState(false);
  // Merges into the changes held at that moment, not into those of the render that made the
  // callback. A photo arrives after a wait and the sub-screens keep callbacks from an earlier
  // render; a plain copy would throw away a name typed in the meantime.
  const change = (more: FormChanges) => setChanges((held) => ({ ...held, ...more }));

  const presets = useAppSelector(switchLevelPresets);
  const languages = useAppSelector((state) => state.language.supportedLanguages);
  // Whatever the form starts from stands there.
  useAppSelector((state) => state.account);
  // Gets no account data as an argument. The selector above, whose result isn't used, is what has
  // this worked out again when the account changes.
  const form = accountForm(isEditing, changes);
  const { record, isLocked, isLoyalty } = form;
  // Made from the form of this render, so a press sends what is on the screen. The hook also keeps
  // the terms error, which the page shows and clears.
  const { isBusy, termsError, forgetTermsError, submit } = useSubmission(form, navigation);
  // Matters while editing, where the button stands below the scrolling part: it steps aside for
  // the keyboard and leaves the room to the fields.
  const isTyping = useKeyboardShown();

  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  // Editing keeps the brand's look even for a loyalty sign-in.
  const isLoyaltyLook = isLoyalty && !isEditing;
  const barColor = getPresetByKey(null, presets, 'app_top_nav_bg_color', color.primary);
  // Colours the safe area and the top bar alike, so no seam shows at the edges of the screen. The
  // loyalty colour applies only to making an account with enableCompanyApp off; the other cases
  // take the brand's bar colour.
  const background = isLoyaltyLook && !config.enableCompanyApp ? color.appBrandDezBgColor : barColor;

  useEffect(() => {
    setFireBaseAnalytics(isEditing ? 'EDIT_PROFILE_SCREEN' : 'SIGN_UP_SCREEN');
  }, [isEditing]);

  // Hands over the chosen avatar, not the stored picture. Before a first choice that is undefined
  // unless the record brings one, and the chooser then marks nothing.
  const selectAvatar = () =>
    navigation.navigate('AvatarChooser', {
      selectAvatar: record.avatar,
      primaryColor: brandColor,
      isDez: isLoyaltyLook,
      // A false or the url already held changes nothing. With "avatarMale1" the url is set and the
      // picture emptied in one change, so the text of an earlier photo doesn't stay behind the new
      // choice.
      onAvatarSelected: (url: string | false) => {
        // Nothing else was chosen: a photo just taken stays.
        if (url && url !== record.avatar?.url) change({ avatar: { url }, picture: '' });
      },
    });

  // The two routes show the same kind of list, so both get the same callback.
  const selectLanguage = () =>
    navigation.navigate(isEditing ? 'ListSearchLanguage' : 'ListSearchLanguageSignUp', {
      // Takes the id alone. The name on the form is looked up again among the supported languages,
      // with English shown where the id has none.
      onLanguageSelected: ({ id }: { id: string }) => change(changeLanguage(form, id)),
    });

  // Without a line to agree to there is no box to tick.
  const isAgreed = hasAgreed || !optionalText('BY_SUBMIT_FORM_1');
  // One button with two places: at the end of the scrolling form for a new account, and fixed
  // beneath it while editing. Which place it gets depends on the same flag as its label, so it is
  // drawn once at most. It hands on whether the terms are agreed to, and leaves the decision to
  // the submission.
  const send = (
    <AppButton
      preset="FULL_WIDTH_BUTTON"
      label={isEditing ? 'UPDATE_USER' : 'SIGN_UP'}
      uppercase
      bgColor={brandColor}
      fontWeightText="600"
      disableAppButtonStyle={config.enableCompanyApp}
      style={styles.send}
      onPress={() => submit(isAgreed)}
    />
  );

  // The busy layer comes last among the page's children, so it lies over the form and over the
  // fixed button; the top bar is outside it, which is why its left button is disabled separately.
  // Taps are handled while the keyboard is open, so a button works on the first press instead of
  // just closing the keyboard. The form itself is limited in width by its content style and
  // centred on wide screens.
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={[styles.screen, { backgroundColor: background }]}>
      <StatusBarStyle screenName="sign-up" />
      <TopBar
        title={translate(isEditing ? 'EDIT_PROFILE' : 'EMAIL_SIGN_UP')}
        resourceType={isLoyaltyLook ? 'Dez' : 'Brand'}
        primaryColor={background}
        disableLeft={isBusy}
      />
      <KeyboardAvoidingView style={styles.page} behavior="padding">
        <ScrollView keyboardShouldPersistTaps="handled">
          <View style={styles.content}>
            {isEditing && form.isMember && (
              <AppText
                noTranslate
                style={styles.link}
                onPress={() =>
                  navigation.navigate('OpenWebView', {
                    url: translate('TO_UPDATE_YOUR_DEZ_URL'),
                    presets,
                    title: 'DEZ DISCOVERY',
                  })
                }
              >
                {`${translate('TO_UPDATE_YOUR_DEZ')} ${translate('TO_UPDATE_YOUR_DEZ_TEXT_URL')}`}
              </AppText>
            )}
            <AvatarField record={record} onSelectAvatar={selectAvatar} onChange={change} />
            <AppText style={styles.note}>{isEditing ? 'FIELDS_UPDATE_REQUIRED' : 'FIELDS_REQUIRED'}</AppText>
            <View style={styles.names}>
              <Dropdown
                placeholder={translate('TITLE')}
                value={record.title}
                options={form.titles}
                disabled={isLocked.title}
                onSelect={(title) => change({ title })}
                style={styles.title}
              />
              <View style={styles.grow}>
                <FormField
                  label="FIRST"
                  autoComplete="given-name"
                  autoCapitalize="words"
                  value={record.first_name}
                  isLocked={isLocked.first_name}
                  onChange={(first_name) => change({ first_name })}
                />
              </View>
            </View>
            <FormField
              label="LAST_NAME"
              autoComplete="family-name"
              autoCapitalize="words"
              value={record.last_name}
              isLocked={isLocked.last_name}
              onChange={(last_name) => change({ last_name })}
            />
            {form.hasContact && (
              <>
                <AppText role="heading" style={styles.heading}>
                  WHAT_CONTACT_INFO
                </AppText>
                <FormField
                  label="EMAIL"
                  keyboardType="email-address"
                  autoComplete="email"
                  value={record.email}
                  isLocked={isLocked.email}
                  onChange={(email) => change({ email })}
                />
              </>
            )}
            <AppText role="heading" style={styles.heading}>
              PREFERRED_LANGUAGE_DESCRIPTION
            </AppText>
            <View>
              {!look.hidePreferredLanguageTitle && (
                <AppText upperCase color={brandColor} style={styles.label}>
                  PREFERRED_LANGUAGE
                </AppText>
              )}
              <Pressable role="button" style={styles.language} onPress={selectLanguage}>
                <AppText noTranslate style={styles.languageName}>
                  {languages?.[record.language ?? ''] || 'English'}
                </AppText>
                <Icon name="angle-down" size={20} color={color.charcoal} />
              </Pressable>
            </View>
            {(form.hasPassword || form.hasNewPassword) && <Passwords form={form} change={change} />}
            {form.hasPasswordRules && <PasswordRules {...form} />}
            {isEditing ? (
              <>
                <LegalLinks />
                <AppText style={[styles.link, styles.text]} onPress={() => navigation.navigate('AccountDeletion')}>
                  DELETE_ACCOUNT
                </AppText>
              </>
            ) : (
              <>
                <Options form={form} change={change} />
                {termsError ? (
                  <AppText noTranslate role="alert" style={styles.error}>
                    {termsError}
                  </AppText>
                ) : null}
                <TermsAndPrivacy
                  navigation={navigation}
                  presets={presets}
                  onPressCallBack={({ termsAndPrivacyStatus }) => {
                    // Takes the state of the box as reported, so clearing the tick withdraws the
                    // agreement.
                    setAgreed(termsAndPrivacyStatus);
                    // Ticking or clearing the box makes the old message out of date, so it goes at
                    // once and not with the next try.
                    forgetTermsError();
                  }}
                />
              </>
            )}
          </View>
          {!isEditing && send}
        </ScrollView>
        {isEditing && !isTyping && send}
        {isBusy && (
          <BusyLayer
            color={getPresetByKey(null, presets, 'app_loading_icon_color', color.primary)}
            veil={color.blackOpacity20Percent}
          />
        )}
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}
