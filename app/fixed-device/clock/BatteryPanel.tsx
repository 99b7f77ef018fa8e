/*
 * Turns battery readings into a panel with a picture and one or two lines of text, or into
 * nothing. followBattery hands over a reading, batteryNotice compares it with the one before, and
 * the notice it may return picks an entry of VIEWS. The view is kept in state, the previous
 * reading in a ref, and a single timer takes away a view that has a limited life.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { currentState } from '#/core/state/store';
import type { TranslationKey } from '#/i18n/translate';
import { type BatteryReading, followBattery } from '#/platform/device/battery';
import { color } from '#/theme/color';
import type { Picture } from '#/theme/image-registry';
import { AppText } from '#/widgets/AppText';
import { styles } from './BatteryPanel.styles';
import { type BatteryView, batteryNotice } from './battery-view';
import { FadeIn } from './FadeIn';
import charging from './pictures/charging.svg';
import chargingLow from './pictures/charging_low.svg';
import notCharging from './pictures/not_charging.svg';
import putMeBack from './pictures/put_me_back.svg';

const VIEWS: Record<BatteryView, { picture: Picture; texts: TranslationKey[] }> = {
  charging: { picture: charging, texts: ['CHARGING'] },
  chargingLow: { picture: chargingLow, texts: ['CHARGING', 'LOW_BATTERY'] },
  notCharging: { picture: notCharging, texts: ['NOT_CHARGING'] },
  chargingLowPutMeBack: { picture: putMeBack, texts: ['LOW_BATTERY', 'PUT_ME_BACK'] },
};

const LOWEST = 25;
/**
 * Read again at each reading, so a changed preset counts without a new subscription. Only null and
 * undefined fall back to 25: a preset of 0 stays 0, and then no level lies below it.
 */
const lowest = () => Number(currentState().property.presets?.app_dockclock_min_percent_charge_alert ?? LOWEST);

/** What there is to say of the battery now; most of the time nothing. */
function useBatteryView() {
  const [view, setView] = useState<BatteryView>();
  const before = useRef<BatteryReading>(undefined);
  useEffect(() => {
    let clearing: ReturnType<typeof setTimeout> | undefined;
    const stop = followBattery((reading) => {
      const notice = batteryNotice(reading, before.current, lowest());
      // Stored ahead of the early return, so that a reading without a notice still counts as the
      // previous one next time.
      before.current = reading;
      if (!notice) return;
      // The older timer has to go first. Otherwise the 3000 ms of a "charging" notice could wipe
      // out a "chargingLowPutMeBack" that came one second later and is meant to stay.
      clearTimeout(clearing);
      setView(notice.view);
      // The third argument is handed to setView, so the view becomes undefined and the panel
      // disappears.
      if (notice.lasts) clearing = setTimeout(setView, notice.lasts, undefined);
    });
    return () => {
      stop();
      clearTimeout(clearing);
    };
  }, []);
  return view;
}

/** Tells for a few seconds that the tablet charges or has left its charger, and all the time that it must go back. */
export function BatteryPanel({ size }: { size: number }) {
  const view = useBatteryView();
  if (!view) return null;
  const { picture, texts } = VIEWS[view];
  // The key gives each different view a FadeIn of its own, which starts from nothing. The same
  // view set again while it is visible keeps its key and does not blink.
  return (
    <FadeIn key={view} duration={500}>
      <LinearGradient
        role="status"
        colors={[color.blackOpacity40Percent, color.blackOpacity60Percent]}
        style={[styles.panel, { width: size }]}
      >
        <Image source={picture} contentFit="contain" style={{ width: size * 0.45, height: size * 0.45 }} />
        {texts.map((text) => (
          <AppText key={text} numberLines={1} style={styles.text}>
            {text}
          </AppText>
        ))}
      </LinearGradient>
    </FadeIn>
  );
}
