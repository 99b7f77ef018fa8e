/*
 * Shows two sideways rows of pictures, and hands the name of the chosen one back through a
 * callback in the route's parameters. The screen holds one choice for both rows, so a press in one
 * row takes the mark away from the other. The caller hears nothing until the button is pressed,
 * and going back by the frame's own way leaves it untold.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, Pressable, View } from 'react-native';
import type { TranslationKey } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { dragToScroll } from '#/platform/touch/drag-to-scroll';
import { color } from '#/theme/color';
import { imageRegistry, pictureNamed } from '#/theme/image-registry';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { SignInFrame } from '../sign-in/SignInFrame';
import { styles } from './AvatarChooser.styles';
import { avatarKeys } from './avatar-keys';

export interface AvatarParams {
  /**
   * An object without a url marks the usual picture; leaving the object out marks nothing.
   */
  selectAvatar?: { url?: string };
  /** False: nothing was chosen. */
  onAvatarSelected?: (url: string | false) => void;
  primaryColor?: string;
  /** In the loyalty programme's look. */
  isDez?: boolean;
}

/** Stands for whoever has chosen nothing. */
const USUAL = 'avatarMale1';

interface RowProps {
  kind: 'Male' | 'Female';
  /**
   * The name that carries the ring. A url that is no name in the row, such as a photo's path,
   * leaves the row without one.
   */
  marked?: string;
  isOnPicture?: boolean;
  onChoose: (name: string) => void;
}

const HEADINGS = { Male: 'MALE_AVATAR', Female: 'FEMALE_AVATAR' } satisfies Record<string, TranslationKey>;

function AvatarRow({ kind, marked, isOnPicture, onChoose }: RowProps) {
  const list = useRef<FlatList<string>>(null);
  useEffect(() => dragToScroll(list.current), []);
  // About 5 pictures span the screen, or 4.3 in the loyalty look: a width of 390 gives 78 or 91.
  // Tablets reckon with 480. The list takes its positions from this size plus the row's gap, so
  // picture 3 at size 78 starts at 88 * 3 = 264 and is found without measuring.
  const size = Math.round((metrics.isTablet ? 480 : getScreenWidth()) / (isOnPicture ? 4.3 : 5));
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <>
      <AppText upperCase role="heading" style={styles.heading} color={isOnPicture ? color.white : undefined}>
        {HEADINGS[kind]}
      </AppText>
      <View style={[styles.line, isOnPicture && { backgroundColor: color.white50Percent }]} />
      <FlatList
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={avatarKeys(kind)}
        extraData={marked}
        keyExtractor={(name) => name}
        initialNumToRender={6}
        getItemLayout={(_, index) => ({ length: size + 10, offset: (size + 10) * index, index })}
        contentContainerStyle={styles.row}
        renderItem={({ item: name, index }) => (
          <Pressable
            role="radio"
            aria-checked={name === marked}
            aria-label={String(index + 1)}
            style={[styles.avatar, circle]}
            onPress={() => onChoose(name)}
          >
            <ImagesComponent source={pictureNamed(name)} style={styles.mark} />
            {name === marked && <ImagesComponent source={imageRegistry.avatarSelection} style={styles.mark} />}
          </Pressable>
        )}
      />
    </>
  );
}

/** The app's own pictures, for a profile without a photo. */
export function AvatarChooser({ navigation, route }: Pick<ScreenProps<'AvatarChooser'>, 'navigation' | 'route'>) {
  const { selectAvatar, onAvatarSelected, primaryColor, isDez } = route.params ?? {};
  // An empty url becomes false as well, so the callback gets either a real name or false.
  const [selected, setSelected] = useState<string | false>(selectAvatar?.url || false);
  // The usual picture is marked but not selected: pressing the button straight away then reports
  // false, not its name.
  const marked = selected || (selectAvatar && USUAL) || undefined;
  const row = { marked, isOnPicture: isDez, onChoose: setSelected };

  // The callback runs before the screen goes, so the page beneath has its change by the time it is
  // in front again.
  function select() {
    onAvatarSelected?.(selected);
    navigation.goBack();
  }

  return (
    <SignInFrame
      screenName="avatar"
      title="AVATAR_TITLE"
      onBack={() => navigation.goBack()}
      isBusy={false}
      isOnPicture={isDez}
      action={
        <AppButton
          preset="FULL_WIDTH_BUTTON"
          label="SELECT"
          uppercase
          bgColor={primaryColor ?? color.primary}
          onPress={select}
        />
      }
    >
      <AvatarRow kind="Male" {...row} />
      <AvatarRow kind="Female" {...row} />
    </SignInFrame>
  );
}
