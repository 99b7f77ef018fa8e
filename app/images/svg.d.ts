/**
 * Types the default import of any .svg path as an image source object or a number.
 */
declare module '*.svg' {
  const source: import('expo-image').ImageSource | number;
  export default source;
}
