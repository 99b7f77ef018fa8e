// The package's date pickers would bring a second date library with them.
import WheelPicker from '@quidone/react-native-wheel-picker/dest/module/base';
import { useRef } from 'react';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useStop } from './turning-wheels';

export interface WheelProps {
  /** For a screen reader. */
  name: string;
  labels: readonly string[];
  /** The place in the list that the wheel shows, also after a turn that didn't change it. */
  place: number;
  height: number;
  textStyle?: TextStyle;
  onTurn: (place: number) => void;
}

/** So many labels can be seen at once. */
const IN_SIGHT = 5;

const STEPS: Partial<Record<string, number>> = { increment: 1, decrement: -1 };

/** A list to turn by touch. */
export function Wheel({ name, labels, place, height, textStyle, onTurn }: WheelProps) {
  /** Where the last finger found the wheel, and the label that passes now. */
  const turn = useRef({ from: place, to: place });
  useStop(() => {
    const { from, to } = turn.current;
    if (from === place && to !== place) onTurn(to);
  });

  function step(action: string) {
    const next = place + (STEPS[action] ?? 0);
    if (next in labels) onTurn(next);
  }

  return (
    <View
      accessible
      role="slider"
      aria-label={name}
      aria-valuetext={labels[place]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onTouchStart={() => {
        turn.current.from = place;
      }}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
    >
      <WheelPicker
        data={labels.map((label, value) => ({ label, value }))}
        value={place}
        itemHeight={height / IN_SIGHT}
        visibleItemCount={IN_SIGHT}
        width="100%"
        enableScrollByTapOnItem
        renderItem={({ item }) => (
          <View style={[styles.item, { height: height / IN_SIGHT }]}>
            <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={[styles.label, textStyle]}>
              {item.label}
            </Text>
          </View>
        )}
        onValueChanging={({ index }) => {
          turn.current.to = index;
        }}
        onValueChanged={({ item }) => onTurn(item.value)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { justifyContent: 'center', paddingHorizontal: 4 },
  label: { textAlign: 'center' },
});
