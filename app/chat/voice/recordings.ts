import { forgetSound } from '#/platform/sound/sound-files';

/** Files on their way to the hotel, and whether anybody still wants them afterwards. */
const onTheirWay = new Map<string, { isWanted: boolean }>();

export const keepRecording = (path: string) => onTheirWay.set(path, onTheirWay.get(path) ?? { isWanted: true });

export function releaseRecording(path: string) {
  const isWanted = onTheirWay.get(path)?.isWanted ?? true;
  onTheirWay.delete(path);
  if (!isWanted) forgetSound(path);
}

/** Its window has closed: the file goes, once the hotel has it. */
export function forgetRecording(path: string) {
  const file = onTheirWay.get(path);
  if (file) file.isWanted = false;
  else forgetSound(path);
}
