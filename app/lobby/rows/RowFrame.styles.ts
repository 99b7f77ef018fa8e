import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  // Also a title in another script begins where the page does.
  title: { alignSelf: 'flex-start' },
  items: { marginTop: 10, marginBottom: 20 },
});
