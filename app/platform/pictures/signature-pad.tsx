import { type Ref, useImperativeHandle, useRef } from 'react';
import SignatureScreen, { type SignatureViewRef } from 'react-native-signature-canvas';

export interface SignaturePadHandle {
  clear(): void;
  /** Hands the drawing to `onRead`. */
  read(): void;
}

export interface SignaturePadProps {
  ref?: Ref<SignaturePadHandle>;
  /** For a screen reader. */
  name: string;
  /** Somebody has drawn a line. */
  onDraw: () => void;
  /** A PNG as a data address. */
  onRead: (data: string) => void;
}

/** The package's own buttons would speak another language than the card around it. */
const ONLY_CANVAS = `
  .m-signature-pad { border: 0; box-shadow: none; }
  .m-signature-pad--body { border: 0; inset: 0; }
  .m-signature-pad--footer { display: none; }
`;

/** A field to sign in with a finger or a pen. */
export function SignaturePad({ ref, name, onDraw, onRead }: SignaturePadProps) {
  const canvas = useRef<SignatureViewRef>(null);
  useImperativeHandle(ref, () => ({
    clear: () => canvas.current?.clearSignature(),
    read: () => canvas.current?.readSignature(),
  }));
  return (
    <SignatureScreen
      ref={canvas}
      webStyle={ONLY_CANVAS}
      onBegin={onDraw}
      onOK={onRead}
      webviewProps={{ accessibilityLabel: name }}
    />
  );
}
