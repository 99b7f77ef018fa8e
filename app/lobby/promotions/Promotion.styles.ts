import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  slides: { width: '100%' },
  logo: { position: 'absolute' },
  picture: { width: '100%', height: '100%' },
});
