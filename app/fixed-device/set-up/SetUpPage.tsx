/*
 * Gives the set-up steps one frame: the step's own content scrolls, while its button stays at the
 * foot. isBusy does two things together, laying a veil over the page and holding back navigation
 * away from it. Facts is the list of labelled values that such a page can show.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { color } from '#/theme/color';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { styles } from './SetUpPage.styles';

interface Props {
  screenName?: string;
  isBusy?: boolean;
  /** Of the button at the foot. */
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** A step of setting up an in-room tablet. Nobody leaves it while the backend works on what it sent. */
export function SetUpPage({ screenName = 'fixed-device', isBusy = false, label, onPress, children }: Props) {
  const navigation = useNavigation();
  // Takes effect only while isBusy is true. A held-back action reaches the callback and is lost
  // unless it is dispatched again; going back thus does nothing, while a REPLACE goes through.
  usePreventRemove(isBusy, ({ data: { action } }) => {
    // The hotel has the tablet start anew.
    if (action.type === 'REPLACE') navigation.dispatch(action);
  });
  return (
    <View style={styles.page}>
      <StatusBarStyle screenName={screenName} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.foot}>
        <AppButton
          preset="FULL_WIDTH_BUTTON"
          label={label}
          uppercase
          resourceType="Property"
          bgColor={color.primary}
          style={styles.button}
          onPress={onPress}
        />
      </View>
      {isBusy && <BusyLayer color={color.primary} veil={color.white75Percent} />}
    </View>
  );
}

/**
 * The label also serves as the key of its line, so no two facts of one list may share it.
 */
export type Fact = readonly [label: string, value: string];

/** "Room : 101", line by line. */
export const Facts = ({ facts }: { facts: readonly Fact[] }) => (
  <View style={styles.facts}>
    {facts.map(([label, value]) => (
      <View key={label} style={styles.fact}>
        <AppText noTranslate style={styles.label}>
          {`${label} :`}
        </AppText>
        <AppText noTranslate numberLines={1} style={styles.value}>
          {value}
        </AppText>
      </View>
    ))}
  </View>
);
