/*
 * Shows the camera's picture in a video element and looks for a QR code in it every 200
 * milliseconds, on a canvas that is not part of the page. An effect opens the camera and hands
 * each text it finds to `onRead`; a failure on the way there calls `onRefused`. Unmounting or a
 * change of `camera` ends both the timer and the stream.
 */
import decodeQR from 'qr/decode.js';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { CodeScannerProps } from './code-scanner';

/** Milliseconds between two looks, and the longest side of a picture that is looked at. */
const PAUSE = 200;
const SIDE = 640;

function look(video: HTMLVideoElement, canvas: HTMLCanvasElement) {
  // Never enlarges: a video of 1280 by 720 gives 0.5, so 640 by 360 is decoded.
  const scale = Math.min(1, SIDE / Math.max(video.videoWidth, video.videoHeight));
  canvas.width = video.videoWidth * scale;
  canvas.height = video.videoHeight * scale;
  const context = canvas.getContext('2d', { willReadFrequently: true });
  // A video without a size yet leaves the canvas 0 wide, with nothing to decode.
  if (!context || !canvas.width) return undefined;
  context.drawImage(video, 0, 0, canvas.width, canvas.height);
  try {
    return decodeQR(context.getImageData(0, 0, canvas.width, canvas.height));
  } catch {
    // Most pictures hold no code.
    return undefined;
  }
}

export function CodeScanner({ camera, onRead, onRefused }: CodeScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const read = useEffectEvent(onRead);
  const refuse = useEffectEvent(onRefused);

  useEffect(() => {
    const canvas = document.createElement('canvas');
    let stream: MediaStream | undefined;
    let timer: ReturnType<typeof setInterval> | undefined;
    let isGone = false;
    const stop = () => {
      isGone = true;
      clearInterval(timer);
      for (const track of stream?.getTracks() ?? []) track.stop();
    };

    async function start() {
      stream = await navigator.mediaDevices.getUserMedia({
        video: {
          facingMode: camera === 'front' ? 'user' : 'environment',
          width: { ideal: 1280 },
          height: { ideal: 720 },
        },
      });
      const view = video.current;
      // The person may allow the camera only after the component has gone. The first `stop` found
      // no stream then, so it runs again to turn the camera off.
      if (isGone || !view) return stop();
      view.srcObject = stream;
      await view.play();
      timer = setInterval(() => {
        const text = look(view, canvas);
        if (text !== undefined) read(text);
      }, PAUSE);
      // The same for a timer that was set after `stop` had run.
      if (isGone) stop();
    }
    // Once the component has gone, a broken start is no refusal.
    start().catch(() => isGone || refuse());
    return stop;
  }, [camera]);

  return (
    <video
      ref={video}
      muted
      playsInline
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
