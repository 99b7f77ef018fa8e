import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  body: { justifyContent: 'space-between', paddingVertical: 10 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  pad: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
