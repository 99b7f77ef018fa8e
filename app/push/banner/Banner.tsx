/*
 * Shows one message as an alert that slides in from above and asks its owner to close it, after a
 * while or at a press. It never hides itself: the owner must stop rendering it. The timer starts
 * once per mount, so a following message needs a key of its own.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Pressable } from 'react-native';
import { translate } from '#/i18n/translate';
import { glide } from '#/platform/touch/motion';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { ABOVE, styles } from './Banner.styles';

interface BannerProps {
  title: string;
  text: string;
  background: string;
  onPress?: () => void;
  onClose: () => void;
}

/**
 * Milliseconds from the mount, so the way down is included.
 */
const LASTS = 5000;
const SLIDE = 250;

/** Comes down from the top edge, and closes by itself. */
export function Banner({ title, text, background, onPress, onClose }: BannerProps) {
  const [top] = useState(() => new Animated.Value(ABOVE));
  // Calls the latest onClose without being a dependency; otherwise a parent's render with a new
  // function would start the five seconds again.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    glide(top, 0, SLIDE);
    const timer = setTimeout(() => close(), LASTS);
    // A banner closed by hand must not close its successor later.
    return () => clearTimeout(timer);
  }, [top]);

  return (
    <Animated.View
      role="alert"
      style={[styles.banner, { backgroundColor: background, transform: [{ translateY: top }] }]}
    >
      <Pressable role={onPress && 'button'} disabled={!onPress} onPress={onPress} style={styles.words}>
        <AppText noTranslate preset="INSTRUCTION" fontWeight="600" style={styles.text}>
          {title}
        </AppText>
        <AppText noTranslate preset="INSTRUCTION" numberLines={8} style={styles.text}>
          {text}
        </AppText>
      </Pressable>
      <Pressable role="button" aria-label={translate('CLOSE')} onPress={onClose} style={styles.close}>
        <Icon type="ion-icon" name="ios-close" size={28} color={color.white} />
      </Pressable>
    </Animated.View>
  );
}
