/*
 * Queues alerts in the module, so that showAlert works from anywhere, and draws the oldest as a
 * modal dialog. showAlert appends to the queue, and the change redraws the mounted AlertHost. An
 * answer takes the alert out, which brings up the next. Without a mounted host, alerts just wait.
 */
import { useEffect, useId, useRef, useSyncExternalStore } from 'react';
import { ScrollView, Text, TouchableOpacity, View } from 'react-native';
import type { AlertButton } from './alert';
import { styles, veil } from './alert-dialog.styles';

export type { AlertButton };

interface Alert {
  id: number;
  title: string;
  message?: string;
  /**
   * Their texts serve as React keys, so they must differ within one alert. An empty list leaves
   * dismissal as the only way out.
   */
  buttons: AlertButton[];
  cancelable: boolean;
}

/** One is shown at a time, the oldest first. */
let waiting: readonly Alert[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

/**
 * Needs a new array each time: React compares the old and new one by identity and wouldn't redraw
 * for one changed in place.
 */
function change(next: readonly Alert[]) {
  waiting = next;
  for (const redraw of listeners) redraw();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false } = {},
) {
  lastId += 1;
  change([...waiting, { id: lastId, title, message, buttons, cancelable }]);
}

export function AlertHost() {
  // The id as key gives each alert a fresh dialog, so the effect that opens it runs again for the
  // next one.
  const [alert] = useSyncExternalStore(subscribe, () => waiting);
  return alert ? <AlertDialog key={alert.id} {...alert} /> : null;
}

function AlertDialog({ id, title, message, buttons, cancelable }: Alert) {
  const dialog = useRef<HTMLDialogElement>(null);
  const name = useId();

  const open = () => dialog.current?.showModal();
  useEffect(() => dialog.current?.showModal(), []);

  function answer(button?: AlertButton) {
    // Gives the focus back to where it was.
    dialog.current?.close();
    // The alert goes before its button's action runs. With First and Second waiting, an action
    // that shows Third finds only Second, and the queue becomes Second, Third.
    change(waiting.filter((alert) => alert.id !== id));
    button?.onPress?.();
  }
  // Passes no button, so no onPress runs, not even that of a cancel button.
  const dismiss = () => cancelable && answer();

  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: Escape does the same, and comes as onCancel
    <dialog
      ref={dialog}
      role="alertdialog"
      aria-labelledby={`${name}title`}
      aria-describedby={`${name}message`}
      style={veil}
      onClick={(event) => event.target === dialog.current && dismiss()}
      onCancel={(event) => {
        // Keeps the browser from closing the dialog by itself, which would leave its alert in the
        // queue.
        event.preventDefault();
        dismiss();
      }}
      // A browser closes any dialog at the second Escape.
      onClose={open}
    >
      <View style={styles.card}>
        <Text id={`${name}title`} role="heading" style={styles.title}>
          {title}
        </Text>
        <ScrollView style={styles.message}>
          <Text id={`${name}message`} style={styles.messageText}>
            {message}
          </Text>
        </ScrollView>
        <View style={styles.buttons}>
          {buttons.map((button) => (
            <TouchableOpacity
              key={button.text}
              role="button"
              activeOpacity={0.6}
              style={[styles.button, button.style && styles[button.style]]}
              onPress={() => answer(button)}
            >
              <Text style={[styles.buttonText, button.style === 'cancel' && styles.cancelText]}>{button.text}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </View>
    </dialog>
  );
}
