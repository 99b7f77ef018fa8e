/*
 * Lets the guest collect pictures as a field's answer. The list is held by the form's owner: the
 * picker screen and the removal both lead to a whole new list for onChange, and the answer made
 * from it becomes the field's values, which the check for a missing answer reads afterwards. The
 * one state kept here is whether the guest is editing. While that is on, a press on a picture
 * removes it; otherwise pictures can't be pressed.
 */
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { platformName } from '#/platform/device/device';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { buttonStylePreset, hotelColor } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { AppButton } from '#/widgets/AppButton';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { buttonColorOf } from '../form-colors';
import type { FieldKind, PictureRecord } from '../form-field';
import { FieldText, MAX_TEXT_GROWTH } from '../parts/FieldText';
import { addPictures, limitOf } from '../photos';
import { signSize, styles } from './add-photo.styles';

/** There is no list before the first picture; an emptied one stays. */
export const addPhoto: FieldKind<readonly PictureRecord[] | undefined> = {
  // An empty list to start with counts as none: it becomes undefined, so that nothing is written
  // for it.
  start: (_field, { dataImage }) => (dataImage?.length ? dataImage : undefined),
  // Without a list the answer is an empty object, which leaves the field's values as they are. An
  // emptied list is still truthy, so [] is written and replaces the pictures answered before.
  answer: (_field, pictures) => (pictures ? { values: pictures } : {}),
  // Reads the written answer, not the held value. The array check is needed because values can
  // also be a text or a number.
  isFilled: ({ values }) => Array.isArray(values) && values.length > 0,

  Field({ field, value: pictures = [], onChange, form, label }) {
    const [isEditing, setEditing] = useState(false);
    const limit = limitOf(field);
    const isFull = pictures.length === limit;

    const open = () =>
      navigate('ImagePickerSource', {
        data: field,
        // One picture or several may come back; the new list is made from them and the pictures
        // held when the screen was opened.
        addImage: (added: PictureRecord | PictureRecord[]) =>
          onChange(addPictures(pictures, added, limit, platformName)),
        presets: form.presets,
        arrayOfImages: pictures,
        isLandscape: form.isLandscape,
      });

    function remove(path: string) {
      // The path is what tells pictures apart, here and as the React key, so two with the same
      // path would go together.
      const left = pictures.filter((picture) => picture.path !== path);
      onChange(left);
      // With nothing left to remove, editing ends by itself. Otherwise the button below would
      // still say DONE and take one more press before a picture could be added.
      if (left.length === 0) setEditing(false);
    }

    // Shared by the add button and the DONE button of a full list, which are never shown together.
    const button = {
      noTranslateText: true,
      uppercase: true,
      resourceType: 'Property',
      textStyle: theme.regular.medium,
      maxFontSizeMultiplier: MAX_TEXT_GROWTH,
      bgColor: buttonColorOf(form),
    };

    // Below the limit the add button itself turns into DONE while editing. At the limit it is
    // gone, so a DONE of its own appears: with 3 of 3 pictures that one shows, and after one
    // removal the first button takes over.
    return (
      <View testID="AddPhoto" style={styles.field}>
        {pictures.length > 0 && (
          <View style={styles.pictures}>
            {pictures.map(({ path }, position) => (
              <TouchableOpacity
                key={path}
                role={isEditing ? 'button' : 'img'}
                aria-label={[isEditing && translate('REMOVE'), label, position + 1].filter(Boolean).join(', ')}
                disabled={!isEditing}
                onPress={() => remove(path)}
              >
                <ImagesComponent source={{ uri: path }} style={styles.picture} />
                {isEditing && (
                  <View style={styles.removing}>
                    <Icon name="trash-o" size={signSize} color={color.white} />
                  </View>
                )}
              </TouchableOpacity>
            ))}
          </View>
        )}
        {pictures.length > limit && (
          <FieldText role="alert" style={styles.warning}>
            {`${translate('WARNING_TEXT_MAX_IMAGES_1')} ${limit} ${translate('WARNING_TEXT_MAX_IMAGES_2')}`}
          </FieldText>
        )}
        {pictures.length === 0 && field.feature_kind === 'pre-checkin' && (
          <>
            <FieldText style={styles.hint}>{translate('UPLOAD_PASSPORT')}</FieldText>
            <ImagesComponent source={imageRegistry.passportSampleImage} resizeMode="contain" style={styles.sample} />
          </>
        )}
        {!isFull && (
          <AppButton
            {...button}
            preset={buttonStylePreset()}
            label={isEditing ? translate('DONE') : field.btn_name || 'Insert Image'}
            accessibilityLabel={[label, isEditing ? translate('DONE') : field.btn_name || 'Insert Image'].join(', ')}
            size="100%"
            onPress={isEditing ? () => setEditing(false) : open}
          />
        )}
        {pictures.length > 0 && !isEditing && (
          <AppButton
            preset="ROUNDED_BUTTON"
            label="EDIT"
            textStyle={theme.regular.medium}
            maxFontSizeMultiplier={MAX_TEXT_GROWTH}
            bgColor={color.white}
            textButtonColor={color.textSmall}
            style={styles.edit}
            onPress={() => setEditing(true)}
          />
        )}
        {isEditing && isFull && (
          <AppButton
            {...button}
            preset="ROUNDED_BUTTON"
            label={translate('DONE')}
            textButtonColor={hotelColor(form.presets, 'app_home_text_top_nav', color.white)}
            onPress={() => setEditing(false)}
          />
        )}
      </View>
    );
  },
};
