/*
 * Stacks the promotion slides on one another, with the logo placed freely over them.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  slides: { overflow: 'hidden' },
  slide: { position: 'absolute', top: 0, start: 0 },
  logo: { position: 'absolute' },
  picture: { width: '100%', height: '100%' },
});
