import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent', elevation: 0, shadowOpacity: 0 },
  title: { ...theme.normal.medium, fontWeight: '600' },
  page: { flex: 1 },
  hidden: { display: 'none' },
});
