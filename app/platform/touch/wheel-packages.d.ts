/**
 * Gives the deeper import path the types of the package's main entry.
 */
declare module '@quidone/react-native-wheel-picker/dest/module/base' {
  export { default } from '@quidone/react-native-wheel-picker';
}
