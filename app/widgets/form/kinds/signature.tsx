/*
 * Shows the guest's signature, or a hint to sign, in a box that opens the signature modal. The
 * field keeps no value of its own: both the check and the drawing read form.signature, so a new
 * picture appears once the form is rendered with its path.
 */
import { TouchableOpacity } from 'react-native';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { color } from '#/theme/color';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import type { FieldKind } from '../form-field';
import { FieldText } from '../parts/FieldText';
import { signSize, styles } from './signature.styles';

/** The owner keeps the picture, and hands it back. */
export const signature: FieldKind = {
  // Field and value are ignored, since nothing here ever calls onChange; an empty path counts as
  // not signed.
  isFilled: (_field, _value, form) => Boolean(form.signature),

  Field({ form, label }) {
    const { signature: path, id, screenName, node, parentNode, additionalGuestIndex, lastScreenName } = form;
    // No callback goes along. The modal gets the form's id and the name of the screen to return
    // to, so these must be right for the picture to find its form.
    const open = () =>
      navigate('SignatureModal', {
        backToScreen: screenName,
        signatureId: id,
        node,
        parentNode,
        additionalGuestIndex,
        lastScreenName,
      });
    // The spoken label ends in the state, signed or still to sign, because the picture itself
    // tells a screen reader nothing.
    return (
      <TouchableOpacity
        role="button"
        aria-label={[label, path ? translate('DONE') : translate('PLEASE_SIGN_HERE')].join(', ')}
        activeOpacity={0.6}
        style={styles.box}
        onPress={open}
      >
        {path ? (
          <ImagesComponent source={{ uri: path }} resizeMode="contain" style={styles.picture} />
        ) : (
          <>
            <Icon name="pencil-square-o" size={signSize} color={color.titleTextColor} />
            <FieldText style={styles.hint}>{translate('PLEASE_SIGN_HERE')}</FieldText>
          </>
        )}
      </TouchableOpacity>
    );
  },
};
