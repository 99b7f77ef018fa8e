/*
 * Stacks a cover on top of a strip of items and slides it sideways when the parent flips isOpen.
 * The parent owns the open state; a press on the cover or on the strip's title merely reports back
 * through onOpen and onClose.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { isRTL } from '#/platform/direction';
import { glide } from '#/platform/touch/motion';
import { getScreenHeight } from '#/theme/metrics';
import { styles } from './OpenableRow.styles';
import { SwipeCover } from './SwipeCover';
import { SwipeListRow } from './SwipeListRow';

type Props = ComponentProps<typeof SwipeListRow> &
  Pick<ComponentProps<typeof SwipeCover>, 'presets'> & {
    isOpen: boolean;
    coverHeight: number;
    onOpen: () => void;
    onClose: () => void;
  };

/**
 * Far enough to clear the row: a screen 800 high gives 880, to the left in left-to-right layouts
 * and to the right otherwise.
 */
const AWAY = getScreenHeight() * 1.1 * (isRTL() ? 1 : -1);
const duration = 450;

/** A row whose cover slides away from what it holds. */
export function OpenableRow({ isOpen, coverHeight, onOpen, onClose, presets, ...row }: Props) {
  // Keeps the strip mounted while the cover is still sliding back over it.
  const [isClosing, setClosing] = useState(false);
  // Starting at the final position means a row mounted open shows no slide.
  const [translateX] = useState(() => new Animated.Value(isOpen ? AWAY : 0));

  // The cleanup runs once isOpen turns false and waits as long as the slide takes, so the strip
  // does not vanish before the cover hides it.
  useEffect(() => {
    glide(translateX, isOpen ? AWAY : 0, duration);
    if (!isOpen) return;
    setClosing(true);
    return () => {
      setTimeout(() => setClosing(false), duration);
    };
  }, [translateX, isOpen]);

  return (
    <View style={[styles.row, { height: coverHeight }]}>
      <Animated.View aria-hidden={isOpen} style={[styles.cover, { transform: [{ translateX }] }]}>
        <SwipeCover
          {...row}
          presets={presets}
          rowHeight={coverHeight}
          isExpandable
          onPress={isOpen ? undefined : onOpen}
        />
      </Animated.View>
      {(isOpen || isClosing) && <SwipeListRow {...row} titleOnPress={onClose} />}
    </View>
  );
}
