import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  label: { fontSize: 14 },
  content: { alignItems: 'center', gap: 8, paddingVertical: 24, cursor: 'auto' },
});
