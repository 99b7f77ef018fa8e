/*
 * Shows one of four things after a search: a spinner, an error with a retry button, a notice that
 * nothing was found with a button to see all, or nothing. A running search takes precedence over
 * an error, and an error over an empty result.
 */
import { View } from 'react-native';
import { reasonOf } from '#/core/backend/failure-reason';
import { useChanged } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import { styles } from './SearchOutcome.styles';

interface SearchOutcomeProps {
  isSearching: boolean;
  error?: string | null;
  hasFoundNone?: boolean;
  spinnerColor: string;
  isOnDark?: boolean;
  retry: () => void;
  /**
   * Used only by the notice for an empty result; after an error the button calls retry instead.
   */
  onShowAll?: () => void;
}

/** What follows the last hotel of a search: more to come, why none comes, or that there is none. */
export function SearchOutcome({
  isSearching,
  error,
  hasFoundNone,
  spinnerColor,
  isOnDark,
  retry,
  onShowAll,
}: SearchOutcomeProps) {
  const internetOn = useAppSelector((state) => state.metaInfo.internetOn);
  // Retries without a press when the connection returns while an error is showing. As a hook it
  // must stay above the early returns, so that it runs on each render.
  useChanged(internetOn, (isOn) => isOn && error && retry());
  if (isSearching) return <TaActivityIndicator show color={spinnerColor} style={styles.spinner} />;
  // The search succeeded and found hotels, so the list ends without a footer.
  if (!error && !hasFoundNone) return null;
  return (
    <View role="status" style={styles.notice}>
      {error ? (
        <AppText noTranslate style={[styles.text, isOnDark && styles.onDark]}>
          {reasonOf(error, internetOn)}
        </AppText>
      ) : (
        <AppText style={styles.text}>HOTEL_PARTNERS_SORRY</AppText>
      )}
      <AppButton
        preset="ROUNDED_BUTTON_OUTLINED_CURVE"
        textStyle={styles.label}
        label={error ? 'RETRY' : 'SEE_ALL'}
        onPress={error ? retry : onShowAll}
      />
    </View>
  );
}
