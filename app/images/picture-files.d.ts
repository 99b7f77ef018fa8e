/**
 * Lets TypeScript accept default imports of .svg and .png files as image sources. The type is
 * imported inline because an import at the top would make this a module and turn the declarations
 * into augmentations.
 */
declare module '*.svg' {
  const source: import('expo-image').ImageSource | number;
  export default source;
}

declare module '*.png' {
  const source: import('expo-image').ImageSource | number;
  export default source;
}
