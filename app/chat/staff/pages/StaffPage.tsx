/*
 * Frames a page with a back button, a title and a search button above the caller's content. The
 * search button swaps the title for a text field. Whether that field is open is kept here, while
 * the text belongs to the caller: it comes in as a prop and goes out through onSearch.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, type TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { SignupTextInput } from '#/widgets/fields/SignupTextInput';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { barColors } from './bar-colors';
import { styles } from './StaffPage.styles';

interface Props {
  /** Shown as it is. */
  title: string;
  /** What can be looked for here. */
  searchHint: TranslationKey;
  searchText: string;
  /**
   * Handed to the field as it is: nothing here delays or trims what is typed.
   */
  onSearch: (text: string) => void;
  isBusy?: boolean;
  onBack: () => void;
  children: ReactNode;
}

/**
 * Serves as the field's ref, which is null once the field is gone. It stands outside the component
 * to stay the same function: React calls a new ref function again after a render, which would take
 * the focus anew.
 */
const startTyping = (field: TextInput | null) => field?.focus();

/** A page of the staff's chats, whose title makes room for a search. */
export function StaffPage({ title, searchHint, searchText, onSearch, isBusy, onBack, children }: Props) {
  // barColors builds a new object on each call, so without shallowEqual any store change would
  // render the page again.
  const { bar, ink, busy } = useAppSelector(barColors, shallowEqual);
  // Closing the field doesn't call onSearch: the caller's text stands, and shows again when the
  // field is reopened.
  const [isSearching, setSearching] = useState(false);
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: bar }]}>
      <StatusBarStyle screenName="staff-connect" backgroundColor={bar} />
      <View style={styles.bar}>
        <Pressable role="button" aria-label={translate('BACK')} style={styles.side} onPress={onBack}>
          <Icon name={isRTL() ? 'angle-right' : 'angle-left'} size={metrics.fonts.xxl} color={ink} />
        </Pressable>
        {isSearching ? (
          <View style={styles.search}>
            <SignupTextInput
              inputRef={startTyping}
              value={searchText}
              onChangeText={onSearch}
              placeholderText={translate(searchHint)}
              underlineSize={1}
              highlightColor={ink}
              placeholderColor={ink}
              textDefaultColor={ink}
              textInputColor={ink}
              textInputStyle={styles.input}
            />
          </View>
        ) : (
          <AppText noTranslate role="heading" numberLines={1} color={ink} style={styles.title}>
            {title}
          </AppText>
        )}
        <Pressable
          role="button"
          aria-label={translate('SEARCH')}
          aria-expanded={isSearching}
          style={styles.side}
          onPress={() => setSearching(!isSearching)}
        >
          <Icon name={isSearching ? 'search' : 'search-plus'} size={metrics.fonts.xl} color={ink} />
        </Pressable>
      </View>
      <View style={styles.page}>
        {children}
        {isBusy && <BusyLayer isPassable color={busy} />}
      </View>
    </SafeAreaView>
  );
}
