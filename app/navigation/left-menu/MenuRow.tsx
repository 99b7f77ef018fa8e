/*
 * Draws one row of the side menu: an icon, a title and an end mark. The same component serves as
 * plain button, foldable group title and radio choice, and which one it is follows from the
 * optional props that are given. IconBox picks a single image from the sources it gets.
 */
import { Pressable, View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import { color } from '#/theme/color';
import type { Picture } from '#/theme/image-registry';
import { metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './LeftDrawer.styles';

/**
 * Several may be given at once as fallbacks: url comes first, then glyph, then picture. An empty
 * string counts as not given.
 */
export interface MenuIcon {
  /** Of a Font Awesome glyph. */
  glyph?: string;
  /** The address of a picture. */
  url?: string;
  /**
   * Drawn in its own colours, as the tint isn't passed on to it.
   */
  picture?: Picture;
}

function IconBox({ icon: { glyph, url, picture }, tint = color.black }: { icon: MenuIcon; tint?: string }) {
  return (
    <View style={styles.viewLeftIcon}>
      {url ? (
        <ImagesComponent
          source={{ uri: getImageUrl(url, { icon: true }) }}
          resizeMode="contain"
          color={tint}
          style={styles.leftIconFastImage}
        />
      ) : glyph ? (
        <Icon name={glyph} color={tint} size={metrics.icons.small} />
      ) : (
        picture && <ImagesComponent source={picture} resizeMode="contain" style={styles.leftIconImage} />
      )}
    </View>
  );
}

interface MenuRowProps {
  /**
   * Also the name a screen reader says, so it must already be translated.
   */
  title: string;
  /** Without one the title stands further to the front. */
  icon?: MenuIcon;
  /**
   * Colours the fold arrow too; without it both are black.
   */
  tint?: string;
  /** A group's title and the fixed entries stand out, in this colour when the presets give one. */
  isGroup?: boolean;
  /**
   * Has an effect only together with isGroup.
   */
  background?: string;
  titleLines?: number;
  /** Of a group: whether its rows are shown. */
  isExpanded?: boolean;
  /** Of one choice among several. */
  isChosen?: boolean;
  /** It has just been pressed. */
  isOpening?: boolean;
  onPress: () => void;
}

/**
 * For isExpanded and isChosen, false isn't the same as absent. isExpanded={false} draws a down
 * arrow and uses the group title's style, while leaving it out draws no arrow; isChosen={false}
 * makes an unchecked radio, while leaving it out makes a button. The pressed style comes last in
 * the list, so it covers a group's background.
 */
export function MenuRow({ title, icon, tint, isGroup, background, titleLines = 1, ...row }: MenuRowProps) {
  const { isExpanded, isChosen, isOpening, onPress } = row;
  return (
    <Pressable
      role={isChosen === undefined ? 'button' : 'radio'}
      aria-label={title}
      aria-expanded={isExpanded}
      aria-checked={isChosen}
      aria-busy={isOpening}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        isGroup ? styles.groupRow : styles.listItem,
        isGroup && { backgroundColor: background },
        (pressed || isOpening) && styles.pressed,
      ]}
    >
      {icon ? <IconBox icon={icon} tint={tint} /> : <View style={styles.viewLeftIconSpace} />}
      <View style={styles.rowTitle}>
        <AppText
          noTranslate
          numberLines={titleLines}
          style={isExpanded === undefined ? styles.leftMenuSubTitle : styles.leftMenuTitle}
        >
          {title}
        </AppText>
      </View>
      <View style={styles.endIcon}>
        {isChosen && (
          <Icon type="ion-icon" name="ios-checkmark" color={color.facebookBlue} size={metrics.icons.large} />
        )}
        {isExpanded !== undefined && (
          <Icon name={isExpanded ? 'angle-up' : 'angle-down'} color={tint ?? color.black} size={metrics.icons.small} />
        )}
      </View>
    </Pressable>
  );
}
