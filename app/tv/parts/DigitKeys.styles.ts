import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'space-evenly' },
  row: { width: '70%', flexDirection: 'row', justifyContent: 'space-between' },
});
