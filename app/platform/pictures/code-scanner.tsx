import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

export interface CodeScannerProps {
  camera: 'back' | 'front';
  /** With the text of a QR code, as often as the camera sees one. */
  onRead: (text: string) => void;
  /** There is no camera, or the person doesn't let the app use it. */
  onRefused: () => void;
}

/** What the camera sees, as large as its place. */
export function CodeScanner({ camera, onRead, onRefused }: CodeScannerProps) {
  const [permission, ask] = useCameraPermissions();
  const granted = permission?.granted;
  const isAsked = permission && (granted || !permission.canAskAgain);
  const refuse = useEffectEvent(onRefused);
  const request = useEffectEvent(() => {
    ask().then(
      (answer) => answer.granted || refuse(),
      () => refuse(),
    );
  });

  useEffect(() => {
    if (granted === false) isAsked ? refuse() : request();
  }, [granted, isAsked]);

  if (!granted) return null;
  return (
    <CameraView
      facing={camera}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onRead(data)}
      onMountError={onRefused}
      style={StyleSheet.absoluteFill}
    />
  );
}
