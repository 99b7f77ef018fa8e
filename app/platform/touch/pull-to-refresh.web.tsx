import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, TouchableOpacity, View } from 'react-native';
import { spokenName } from '#/i18n/spoken-names';
import { color } from '#/theme/color';
import { styles } from './refresh-disc.styles';
import { REST, watchPulls } from './watch-pulls';

interface Props extends Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'tintColor' | 'colors' | 'enabled'> {
  /** The scroll view hands itself over. */
  children?: ReactNode;
}

// The page itself doesn't reload when a list is pulled.
document.documentElement.style.overscrollBehavior = 'none';

/**
 * A disc that comes down when the list is pulled. It is a button too: the tab key, or a turn of the mouse wheel
 * beyond the top, brings it out.
 */
export function RefreshControl({ refreshing, onRefresh, tintColor, colors, enabled = true, children }: Props) {
  const anchor = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const isReady = enabled && !refreshing;

  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (isReady && distance >= REST) onRefresh?.();
  });

  useEffect(() => {
    const list = (anchor.current as unknown as Element).nextElementSibling;
    return list ? watchPulls(list, setPulled, release) : undefined;
  }, []);

  const tint = tintColor ?? colors?.[0] ?? color.primary;
  const offset = refreshing ? REST : enabled ? pulled : 0;
  return (
    <>
      <View ref={anchor} style={styles.anchor}>
        <TouchableOpacity
          role="button"
          aria-label={spokenName('refresh')}
          aria-busy={refreshing}
          disabled={!isReady}
          onPress={() => release(REST)}
          onFocus={() => setPulled(REST)}
          onBlur={() => setPulled(0)}
          style={[
            styles.disc,
            { opacity: Math.min(offset / REST, 1), transform: [{ translateY: offset }] },
            !offset && styles.away,
          ]}
        >
          <ActivityIndicator color={tint} animating={refreshing} hidesWhenStopped={false} />
        </TouchableOpacity>
      </View>
      {children}
    </>
  );
}
