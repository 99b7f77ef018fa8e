/*
 * Puts the same header, safe-area edges and keyboard handling round the content of a PIN page, in
 * colours that the caller passes in. The bottom edge is left out of the safe area because the page
 * style already pads for it. Buttons among the children respond to the first tap while the
 * keyboard is up, since the scroll view lets handled taps through.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { styles } from './PinCode.styles';

interface Props {
  background: string;
  ink: string;
  /** Without it only the content leads on. */
  onClose?: () => void;
  children: ReactNode;
}

/** Both pages of the sign-in by PIN, in the hotel's own colours. */
export function PinFrame({ background, ink, onClose, children }: Props) {
  // Fills one side of the header. Without onClose an empty view of the same size takes the
  // button's place, which keeps the title centred.
  const leave = (name: string, label: 'BACK' | 'CLOSE', isMirrored = false) =>
    onClose ? (
      <Pressable role="button" aria-label={translate(label)} style={styles.side} onPress={onClose}>
        <Icon type="ion-icon" name={name} size={28} color={ink} style={isMirrored && styles.mirrored} />
      </Pressable>
    ) : (
      <View style={styles.side} />
    );
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: background }]}>
      <StatusBarStyle screenName="pin-code-login" backgroundColor={background} />
      <View style={styles.header}>
        {leave('ios-arrow-back', 'BACK', isRTL())}
        <AppText role="heading" color={ink} style={styles.title}>
          STAFF_LOGIN
        </AppText>
        {leave('ios-close', 'CLOSE')}
      </View>
      <KeyboardAvoidingView style={styles.screen} behavior="padding">
        <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}
