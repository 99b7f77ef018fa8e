/*
 * Renders `AppText` for real and checks two things: the text that reaches the page, and which
 * style wins when several set the same property.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { AppText, type AppTextProps } from './AppText';

/**
 * The case's name, the props, and the whole text expected on the page.
 */
type Shown = [string, AppTextProps, string];

it.each<Shown>([
  ['a key as its translation', { children: 'CANCEL' }, 'Cancel'],
  ['a text as it is', { children: 'CANCEL', noTranslate: true }, 'CANCEL'],
  ['the translation in capitals', { children: 'SEARCH_HOTELS', upperCase: true }, 'SEARCH HOTELS'],
  ['a number as its digits', { children: 12, upperCase: true }, '12'],
  ['other content unchanged', { children: <Text>Hi</Text>, upperCase: true }, 'Hi'],
  ['a note after the text', { children: 'CANCEL', helperText: '*' }, 'Cancel *'],
  ['no note for an empty one', { children: 'CANCEL', helperText: '' }, 'Cancel'],
])('shows %s', (_case, props, text) => {
  // `textContent` joins the text and its note, so the space in "Cancel *" is the one `AppText`
  // puts before the note.
  const { container } = render(<AppText {...props} />);
  expect(container.textContent).toBe(text);
});

/**
 * Computed styles come back in this rgba form, so a name such as "green" has to be compared as 0,
 * 128, 0.
 */
const RED = 'rgba(255, 0, 0, 1.00)';
const GREEN = 'rgba(0, 128, 0, 1.00)';
const BLUE = 'rgba(0, 0, 255, 1.00)';

it.each<[string, AppTextProps, object]>([
  ['the preset', { preset: 'PROMOTION_TITLE' }, { color: 'rgba(255, 255, 255, 1.00)', fontWeight: '600' }],
  ['the style over the preset', { preset: 'PROMOTION_TITLE', style: { color: 'red' } }, { color: RED }],
  ['the weight', { fontWeight: '600' }, { fontWeight: '600' }],
  ["the style's weight over the weight", { fontWeight: '600', style: { fontWeight: '400' } }, { fontWeight: '400' }],
  ['the colour over the style', { color: 'green', style: { color: 'red' } }, { color: GREEN }],
  ['the link over the colour', { color: 'green', textUrl: 'https://hotel.example' }, { color: BLUE }],
])('draws %s', (_case, props, expected) => {
  render(<AppText {...props}>CANCEL</AppText>);
  const { color, fontWeight } = getComputedStyle(screen.getByText('Cancel'));
  // Compares just the properties that a case lists, so a case about colour may leave out the
  // weight.
  expect({ color, fontWeight }).toMatchObject(expected);
});
