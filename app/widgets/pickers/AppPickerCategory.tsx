/*
 * Shows a dialog of titles over the previous screen and hands the pressed entry back through a
 * callback in the route's params. The list, the heading and the colour presets arrive the same
 * way, so the screen keeps no state of its own. The veil, the button below the list and a choice
 * all leave by the same goBack. One brand gets no visible heading and a picture in place of the
 * book icon.
 */
import { Pressable, ScrollView, TouchableOpacity, View } from 'react-native';
import type { Presets } from '#/core/records';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { metrics } from '#/theme/metrics';
import { hotelColor } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { Icon } from '#/widgets/icons/Icon';
import { AppText } from '../AppText';
import { ImagesComponent } from '../ImagesComponent';
import { bookSize, styles } from './AppPickerCategory.styles';

/**
 * Generic so that an opener gets its own type back in onPress; the picker itself reads nothing of
 * a section but its title.
 */
export interface CategoryPickerParams<Section extends { title: string } = { title: string }> {
  presets?: Presets | null;
  title?: string;
  dataSource: readonly Section[];
  onPress: (section: Section) => void;
}

const { appPickerCategory } = typography.style;

/** The sections of a long list: the chosen one is where the list scrolls to. */
export function AppPickerCategory({ navigation, route }: ScreenProps<'AppPickerCategory'>) {
  // The route may come without params, hence Partial and the empty object. The default list
  // replaces undefined only, so null is no valid dataSource.
  const { presets, title, dataSource = [], onPress }: Partial<CategoryPickerParams> = route.params ?? {};
  // Takes away the visible heading only: the dialog's aria-label still gives the title to screen
  // readers.
  const isRuvel = brandIsRuvel();
  const close = () => navigation.goBack();

  return (
    <View style={styles.screen}>
      <Pressable aria-hidden tabIndex={-1} style={styles.veil} onPress={close} />
      <View
        role="dialog"
        aria-modal
        aria-label={title}
        style={[styles.panel, { backgroundColor: hotelColor(presets, 'app_home_color_primary', color.primary) }]}
      >
        <ScrollView style={styles.sections}>
          {!isRuvel && (
            <AppText
              noTranslate
              role="heading"
              color={color.snow}
              style={[theme.title.large, styles.heading, appPickerCategory.headerTitle]}
            >
              {title}
            </AppText>
          )}
          {dataSource.map((section, index) => (
            <TouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: two sections may have the same title
              key={index}
              role="button"
              style={styles.section}
              onPress={() => {
                // Runs while the picker is still open and gets the very object from dataSource.
                // Any navigation the callback does comes before the goBack that follows.
                onPress?.(section);
                close();
              }}
            >
              <AppText
                noTranslate
                numberLines={1}
                color={color.snow}
                style={[theme.regular.large, appPickerCategory.title]}
              >
                {section.title}
              </AppText>
            </TouchableOpacity>
          ))}
        </ScrollView>
        <TouchableOpacity role="button" aria-label={translate('CLOSE')} style={styles.close} onPress={close}>
          {isRuvel ? (
            <ImagesComponent
              source={imageRegistry.spabookerBookRuvel}
              resizeMode="contain"
              tintColor={color.snow}
              style={bookSize}
            />
          ) : (
            <Icon name="book" size={metrics.icons.large} color={color.snow} />
          )}
        </TouchableOpacity>
      </View>
    </View>
  );
}
