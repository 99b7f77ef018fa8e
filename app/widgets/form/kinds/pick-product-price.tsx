/*
 * Lists products with a price and a stepper each, and answers with the quantities. The counters
 * are read from the field's options rather than from the held marks, so each step builds on the
 * answer already written there. Nothing is marked before the first step, and the field is never
 * reported as missing.
 */
import { View } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { type Marks, reportMarks } from '../choices';
import { accentOf } from '../form-colors';
import { type FieldKind, optionsOf } from '../form-field';
import { FieldText } from '../parts/FieldText';
import { largestOf, stepQuantity } from '../quantities';
import { TaButtonAddOrder } from '../TaButtonAddOrder';
import { styles } from './pick-product-price.styles';

export const pickProductPrice: FieldKind<Marks> = {
  answer: (_field, marks) => ({ marks }),

  Field({ field, form, onChange }) {
    const options = optionsOf(field);
    const accent = accentOf(form);

    function step(position: number, way: 1 | -1) {
      // Every option needs a mark, for marks are matched to options by position. The others are
      // copied as they are, without a counter where they have none.
      const marks = options.map((option, index) => {
        const { select, counter } = option;
        if (index !== position) return counter === undefined ? { select } : { select, counter };
        const next = stepQuantity(option, way);
        // The mark follows the quantity: stepping from 1 down to 0 gives select false and counter
        // 0.
        return { select: next > 0, counter: next };
      });
      // Reported with the position, so that the owner learns which product changed.
      reportMarks(field, marks, position, form);
      onChange(marks);
    }

    return options.map((option, position) => {
      // A price of 0 or none shows no price line, and a missing counter shows as 0.
      const { id, name = '', price = 0, counter = 0 } = option;
      // Gray signs mean that the end is reached: nothing to remove at 0, nothing to add at the
      // largest quantity. They are still pressable here; the press goes through stepQuantity.
      return (
        <View key={id ?? name} style={styles.row}>
          <View style={styles.texts}>
            <FieldText style={[styles.name, typography.style.selector.textList]}>{name}</FieldText>
            {price > 0 && (
              <FieldText style={styles.fact}>{[form.currencyCode, price].filter(Boolean).join(' ')}</FieldText>
            )}
            <FieldText style={styles.fact}>{`Maximum: ${largestOf(option)}`}</FieldText>
          </View>
          <TaButtonAddOrder
            testID="TaButtonAddOrder"
            label={name}
            text={counter}
            iconType="IonIcon"
            iconRemove="md-remove-circle"
            iconAdd="md-add-circle"
            iconColor={accent}
            iconColorRemove={counter ? accent : color.tvTextButtonGray}
            iconColorAdd={counter >= largestOf(option) ? color.tvTextButtonGray : accent}
            borderColor={color.lineOrDivider}
            isLandscape={form.isLandscape}
            onPressRemoveOrder={() => step(position, -1)}
            onPressAddOrder={() => step(position, 1)}
          />
        </View>
      );
    });
  },
};
