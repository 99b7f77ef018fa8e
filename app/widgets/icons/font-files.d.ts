/**
 * Lets a font file be imported as a source that expo-font accepts.
 */
declare module '*.ttf' {
  import type { FontSource } from 'expo-font';

  const file: FontSource;
  export default file;
}
