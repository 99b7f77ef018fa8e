/**
 * Lets code import a `.wav` file as a typed `SoundSource`. The type's import stands inside the
 * block, since at the top level it would turn the file into a module, where a wildcard can't be
 * declared this way.
 */
declare module '*.wav' {
  import type { SoundSource } from '#/platform/sound/player';

  const file: SoundSource;
  export default file;
}
