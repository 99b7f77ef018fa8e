import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  items: { marginTop: 10, marginBottom: 20 },
});
