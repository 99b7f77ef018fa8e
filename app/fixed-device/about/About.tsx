/*
 * Shows a tablet's basic facts at once and its advanced ones after unlocking. Rows are worked out
 * from the store and from facts read off the device, which arrive later and fill in as they come.
 * Pressing the label of the management id sends two requests to the store; the status answer
 * returns through the store, opens an alert and triggers a status report. The button at the foot
 * opens the unlock modal first and the management modal once unlocked.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { getPresetByKey } from '#/core/presets';
import { signedInStatus } from '#/core/roles';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { type TranslationKey, translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { isBrowser } from '#/platform/device/device';
import { openNetworkSettings } from '#/platform/device/network-settings';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { buttonStylePreset, setBackgroundColorPreset } from '#/theme/preset-looks';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { readTabletFacts } from '../care/tablet-facts';
import { styles } from './About.styles';
import { type AboutRow, advancedRows, basicRows, type TabletFacts } from './about-rows';
import { deviceManagementActions } from './device-management-slice';

/**
 * Starts empty, so the rows show "-" until the device has answered. The empty dependency list
 * makes it read once per mount; later changes, such as in battery level, don't appear while the
 * screen stays open.
 */
function useTabletFacts() {
  const [facts, setFacts] = useState<TabletFacts>({});
  useEffect(() => {
    // The two reads finish in no fixed order. Merging into the latest known facts keeps the later
    // answer from wiping out the earlier one.
    const add = (found: TabletFacts) => setFacts((known) => ({ ...known, ...found }));
    getDeviceUIDForCore().then((uid) => add({ uid }));
    readTabletFacts().then(add);
  }, []);
  return facts;
}

/**
 * Gives the lines of the alert and their order.
 */
const FIELDS = ['connectionStatus', 'deviceId', 'enrollmentStatus', 'mobieControlConfigured'] as const;

/** Asks the device-management agent how it is; the hotel hears of it, too. */
function useManagementStatus() {
  const dispatch = useAppDispatch();
  // The answer is not a result of the dispatch: the worker stores it, and this reacts to the
  // stored status.
  useChanged(
    useAppSelector(({ soti }) => soti.sotiStatusPayload),
    (status) => {
      // Before the first answer the store holds no status, and there is nothing to show or report.
      if (!status) return;
      showAlert('MDM Status', FIELDS.map((field) => `${field}: ${status[field] || '-'}`).join('\n'));
      dispatch(metaInfoActions.fixedDeviceStatusRequest(''));
    },
  );
  // The caller gets a function to run on a press. On Android the worker ignores both requests, so
  // no alert follows.
  return () => {
    dispatch(deviceManagementActions.requestSotiStatus());
    dispatch(deviceManagementActions.requestSotiDeviceId());
  };
}

interface SectionProps {
  title: TranslationKey;
  band: string;
  rows: readonly AboutRow[];
  /**
   * Handlers by row id. A label that has one also gets the button role; the others stay plain
   * text.
   */
  onPressLabel?: Partial<Record<TranslationKey, () => void>>;
}

/**
 * Labels and values arrive ready to show, hence noTranslate on both, while the title is still a
 * key. The row id serves as the React key, so it must be unique within a section.
 */
const Section = ({ title, band, rows, onPressLabel }: SectionProps) => (
  <>
    <View style={[styles.band, { backgroundColor: band }]}>
      <AppText upperCase role="heading" style={styles.title}>
        {title}
      </AppText>
    </View>
    {rows.map(({ id, label = translate(id), value }) => (
      <View key={id} style={styles.row}>
        <AppText
          noTranslate
          numberLines={1}
          role={onPressLabel?.[id] && 'button'}
          style={styles.label}
          onPress={onPressLabel?.[id]}
        >
          {`${label}:`}
        </AppText>
        <AppText noTranslate numberLines={1} style={styles.value}>
          {value}
        </AppText>
      </View>
    ))}
  </>
);

/** What an in-room tablet knows of itself, and the way to give it another room. */
export function About({ navigation }: ScreenProps<'About'>) {
  // Kept in the screen alone, so a newly mounted screen is locked again.
  const [isUnlocked, setUnlocked] = useState(false);
  const facts = useTabletFacts();
  const askAgent = useManagementStatus();
  // The row builders and role checks take the whole state, so the screen renders again whenever
  // anything in the store changes.
  const state = useAppSelector((whole) => whole);
  const { presets } = state.brand;
  // With null in place of the hotel's presets, the colours come from the brand or the fallback.
  const tint = (key: string, fallback: string = color.primary) => getPresetByKey(null, presets, key, fallback);
  const bar = tint('app_top_nav_bg_color');
  const band = tint('app_brand_selection_header_color', color.borderGray);

  // Either a signed-in account or being an in-room device is enough to stay.
  const isStrangers = !signedInStatus(state) && !isFixedDevice(state);
  // Navigation waits for an effect, as rendering must not cause it, and runs again if the visitor
  // becomes a stranger later, for instance after signing out.
  useEffect(() => {
    if (isStrangers) navigate('Auth');
  }, [isStrangers]);

  const isWide = state.metaInfo.isLandscape;
  const button = { preset: buttonStylePreset(), uppercase: true, bgColor: tint('app_brand_color_primary') };
  // The modal unlocks this screen by calling requestAdmin. A press while locked leads to the
  // passcode, and the next press after unlocking leads to managing the device.
  const openCard = () =>
    navigate(isUnlocked ? 'ManagePropertyModal' : 'UnlockAdminModal', { requestAdmin: () => setUnlocked(true) });

  // While locked, the ADVANCED band stands without rows, so the management id can't be pressed
  // either. The network settings button needs unlocking too and is left out in a browser.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: bar }]}>
      <StatusBarStyle screenName="about" />
      <TopBar leftTitle={translate('ABOUT')} resourceType="Brand" navigation={navigation} />
      <ScrollView
        style={[
          styles.page,
          { backgroundColor: setBackgroundColorPreset({ resource_type: 'Brand' }, state) || color.white },
        ]}
        contentContainerStyle={styles.content}
      >
        <Section title="BASIC_INFORMATION" band={band} rows={basicRows(state)} />
        <Section
          title="ADVANCED"
          band={band}
          rows={isUnlocked ? advancedRows(facts, state) : []}
          onPressLabel={{ MDM_DEVICE_ID: askAgent }}
        />
        <View style={styles.foot}>
          {isUnlocked && !isBrowser && (
            <AppButton
              {...button}
              label="ADVANCED_SETTINGS"
              size={isWide ? '30%' : '90%'}
              onPress={openNetworkSettings}
            />
          )}
          <AppButton
            {...button}
            label={isUnlocked ? 'MANAGE_DEVICE' : 'UNLOCK'}
            size={isWide ? '30%' : brandIsRuvel() ? '96%' : '90%'}
            onPress={openCard}
          />
        </View>
      </ScrollView>
      {state.account.logoutFetching && <BusyLayer isPassable color={tint('app_loading_icon_color')} />}
    </SafeAreaView>
  );
}
