/*
 * Offers the ways to pay as a list in which one can be chosen, with card logos beside one of them.
 */
import { Image } from 'expo-image';
import { imageRegistry } from '#/theme/image-registry';
import { type Marks, markOnly, markUsualOne } from '../choices';
import { type FieldKind, type FieldOption, hasChoice } from '../form-field';
import { OptionList } from '../parts/OptionList';

const CARDS = { width: 90, height: 22 };

/**
 * Goes by the exact English name; any other option gets false, which React doesn't draw.
 */
const cardsTaken = ({ name }: FieldOption) =>
  name === 'Pay with Credit Card' && <Image source={imageRegistry.paymentIcons} contentFit="contain" style={CARDS} />;

export const paymentMethod: FieldKind<Marks> = {
  // The usual choice answers as long as the guest has made none.
  answer: (field, marks = markUsualOne(field)) => ({ marks }),
  isFilled: hasChoice,

  Field: (props) => (
    <OptionList
      {...props}
      besideName={cardsTaken}
      onChoose={(position) => props.onChange(markOnly(props.field, position))}
    />
  ),
};
