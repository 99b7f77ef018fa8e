/*
 * Lists the scenes as rows with a sign, a title and perhaps a subtitle, and sends a scene's stored
 * command unchanged when its row is pressed. No row is marked as the current one, since nothing
 * here keeps track of which scene was set.
 */
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import { isValidURL } from '#/core/utils/links';
import { sendCommand } from '#/hub/send-command';
import { useControlColors } from '#/room-control/control-colors';
import { color } from '#/theme/color';
import { listEnd } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import type { Scene } from './lighting';
import { pictureSize, styles } from './SceneList.styles';

/**
 * A picture with a valid address comes first, then the glyph, then nothing. The glyph is drawn at
 * about half the picture's size but centred in a box of the same width, so the texts of all rows
 * with a sign start at the same place.
 */
function SceneSign({ picture, glyph }: Pick<Scene, 'picture' | 'glyph'>) {
  if (isValidURL(picture)) {
    return <ImagesComponent source={{ uri: getImageUrl(picture, { width: pictureSize }) }} style={styles.picture} />;
  }
  return glyph ? (
    <View style={styles.glyph}>
      <Icon name={glyph} size={pictureSize * 0.55} color={color.primary} />
    </View>
  ) : null;
}

/** The room's moods: a press sets one. */
export function SceneList({ scenes }: { scenes: Scene[] }) {
  const colors = useControlColors();
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={listEnd}>
      {scenes.map(({ key, title, subtitle, picture, glyph, command }) => {
        // Centres the text just for a scene that names neither a picture nor a glyph.
        const align = picture || glyph ? styles.beside : styles.alone;
        // A scene without a command keeps its row, but pressing it sends nothing.
        return (
          <TouchableOpacity key={key} role="button" style={styles.row} onPress={() => command && sendCommand(command)}>
            <SceneSign picture={picture} glyph={glyph} />
            <View style={styles.texts}>
              <AppText noTranslate numberLines={2} color={colors.title} style={[styles.title, align]}>
                {title}
              </AppText>
              {subtitle ? (
                <AppText noTranslate numberLines={2} color={colors.subtitle} style={[styles.subtitle, align]}>
                  {subtitle}
                </AppText>
              ) : null}
            </View>
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}
