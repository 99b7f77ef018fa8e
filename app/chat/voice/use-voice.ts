/*
 * Joins a player and a recorder for as long as a window is open. A recording that starts stops
 * what plays, and closing ends both and gives up the files recorded meanwhile.
 */
import { useEffect, useState } from 'react';
import { useMadeOnce } from '#/core/screen-hooks';
import { openRecorder, type Spoken } from './recorder';
import { forgetRecording } from './recordings';
import { createVoicePlayer } from './voice-player';

interface Options {
  onSpoken: (spoken: Spoken) => void;
  onFailed: () => void;
}

/** What can be heard and said in a window for as long as it is open. */
export function useVoice(options: Options) {
  const [player] = useState(createVoicePlayer);
  const listen = useMadeOnce(options, (latest) => () => {
    const files: string[] = [];
    const close = openRecorder({
      onStart: player.stop,
      onSpoken(spoken) {
        files.push(spoken.filePath);
        latest().onSpoken(spoken);
      },
      onFailed: () => latest().onFailed(),
    });
    return () => {
      close();
      player.stop();
      // A file still held for its upload is only marked here and deleted on release; others go at
      // once.
      files.forEach(forgetRecording);
    };
  });
  useEffect(listen, [listen]);
  return player;
}
