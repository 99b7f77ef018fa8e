/*
 * Renders the button with a small fake store and checks the computed styles: where the label's
 * colour comes from, which style wins over which, how much room the side texts get, and what
 * happens to empty sides and presses. Each test draws through one helper, which sets the label and
 * wraps the button in the store's provider.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { AppButton } from './AppButton';

type Props = Omit<ComponentProps<typeof AppButton>, 'label'>;

/**
 * The two colours differ, so the colour of the label tells whose presets it was read from.
 */
const HOTEL = { app_home_text_call_to_action: '#111111' };
const BRAND = { app_brand_text_call_to_action: '#222222' };

/**
 * Presets left out become empty objects, so a test names just what it needs. The result is the
 * style of the button itself; the label's is read apart.
 */
function draw(props: Props, { property = {}, brand = {} }: { property?: object; brand?: object } = {}) {
  const store = createStore(() => ({ property: { presets: property }, brand: { presets: brand } }));
  render(<AppButton {...props} label="CANCEL" />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return getComputedStyle(screen.getByRole('button'));
}
/**
 * The label is passed as the key "CANCEL" but looked up as "Cancel", the text it is shown as.
 */
const labelColor = () => getComputedStyle(screen.getByText('Cancel')).color;

/**
 * Turns a hex colour into the form in which computed styles give it: "#123456" becomes "rgba(18,
 * 52, 86, 1.00)".
 */
const rgb = (hex: string) =>
  `rgba(${[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)).join(', ')}, 1.00)`;
const WHITE = '#ffffff';
const CHARCOAL = '#595959';

// Without a `resourceType` the brand's colour is expected, even for a button with a `textStyle`
// colour; `textButtonColor` does win over the brand. The outlined and text-only presets keep
// charcoal and white though the hotel has a colour.
it.each<[Props, string]>([
  [{ preset: 'ROUNDED_BUTTON', resourceType: 'Property' }, '#111111'],
  [{ preset: 'ROUNDED_BUTTON', resourceType: 'Brand' }, '#222222'],
  [{ preset: 'FULL_WIDTH_BUTTON' }, '#222222'],
  [{ preset: 'ROUNDED_BUTTON_OUTLINED', resourceType: 'Property' }, CHARCOAL],
  [{ preset: 'TEXT_ONLY', resourceType: 'Property' }, WHITE],
  [{ preset: 'ROUNDED_BUTTON', textStyle: { color: '#333333' } }, '#222222'],
  [{ preset: 'ROUNDED_BUTTON', textButtonColor: '#333333' }, '#333333'],
])('writes the label of %j in %s', (props, expected) => {
  draw(props, { property: HOTEL, brand: BRAND });
  expect(labelColor()).toBe(rgb(expected));
});

// The brand has a colour here, but a button that asks for the hotel's must not borrow it.
it('writes in white while the hotel has no presets', () => {
  draw({ preset: 'ROUNDED_BUTTON', resourceType: 'Property' }, { brand: BRAND });
  expect(labelColor()).toBe(rgb(WHITE));
});

// Pairs in which two sources set the same property, so a changed order shows up: `size` beats the
// width in `style`, and the card's own corner beats the caller's. `bgOpacity` replaces the alpha
// of an rgba colour, .4 becoming 1.00, but leaves a hex colour solid. An unknown preset still
// takes the caller's style, on a transparent ground.
it.each<[Props, Partial<CSSStyleDeclaration>]>([
  [
    { preset: 'ROUNDED_BUTTON', bgColor: '#123456', style: { marginBottom: 9 } },
    { backgroundColor: rgb('#123456'), marginBottom: '9px' },
  ],
  [{ preset: 'ROUNDED_BUTTON_OUTLINED', bgColor: '#123456' }, { backgroundColor: rgb(WHITE) }],
  [{ preset: 'SQUARE_ROUNDED_BUTTON_OUTLINED', bgColor: '#123456' }, { backgroundColor: rgb('#123456') }],
  [{ preset: 'ROUNDED_BUTTON', style: { width: 10 }, size: '80%' }, { width: '80%' }],
  [{ preset: 'CARD_BUTTON', style: { borderTopLeftRadius: 9 } }, { borderTopLeftRadius: '0px' }],
  [{ preset: 'ROUNDED_BUTTON', bgColor: 'rgba(0,0,0,.4)', bgOpacity: '1' }, { backgroundColor: 'rgba(0, 0, 0, 1.00)' }],
  [{ preset: 'ROUNDED_BUTTON', bgColor: '#c7242a', bgOpacity: '.5' }, { backgroundColor: rgb('#c7242a') }],
  [
    { preset: 'no such preset', style: { width: 10 } },
    { width: '10px', backgroundColor: 'rgba(0, 0, 0, 0.00)' },
  ],
])('lays the styles of %j in order', (props, expected) => {
  // Compares just the listed properties, so other styles may change without failing a row.
  expect(draw(props)).toMatchObject(expected);
});

// The longest text takes the right side to 1.25 while the left stays at 1; the short one leaves
// both at 0.8.
it.each([
  ['Sum', 0.8, 0.8],
  ['1,234,567.89', 1, 1],
  ['THB 1,234,567.89', 1, 1.25],
])('gives "%s" at the right the room it needs', (rightText, left, right) => {
  // A single space isn't an empty text, so the left box is drawn and can be measured.
  draw({ preset: 'FULL_WIDTH_BUTTON_THREE_TEXT', leftText: ' ', rightText });
  const flexOf = (id: string) => Number(getComputedStyle(screen.getByTestId(id)).flexGrow);
  expect([flexOf('viewLeft'), flexOf('viewRight')]).toEqual([left, right]);
});

// The number 0 counts as empty on the left, just as '' does on the right.
it('draws no box for an empty side, and hands presses to the caller', () => {
  const onPress = vi.fn();
  draw({ leftText: 0, rightText: '', onPress });
  // `queryByTestId` gives null for a missing box, where `getByTestId` would throw.
  expect([screen.queryByTestId('viewLeft'), screen.queryByTestId('viewRight')]).toEqual([null, null]);
  fireEvent.click(screen.getByRole('button', { name: 'Cancel' }));
  expect(onPress).toHaveBeenCalledOnce();
});
