/*
 * Centres the icon in its box, clips it to the box's corners and centres the title below.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  picture: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  corners: { borderRadius: 6 },
  title: { textAlign: 'center' },
});
