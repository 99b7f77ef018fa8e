/*
 * Pins the badge to its parent's top end corner, over the other content.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 10,
    end: 10,
    minWidth: 30,
    minHeight: 15,
    padding: 5,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
