import { EventEmitter } from 'node:events';

/** A mail, or a short message to a phone. */
export interface Letter {
  to: string;
  title: string;
  text: string;
  /** What the reader is asked to press, and the page that it leads to. */
  link?: { label: string; path: string };
  sentAt: number;
}

/** There is no post in a hotel on your own machine: its letters lie at `/mail`. */
export function openPost() {
  const letters: Letter[] = [];
  const events = new EventEmitter<{ letter: [Letter] }>();
  return {
    /** The newest first. */
    letters,
    events,
    send(letter: Omit<Letter, 'sentAt'>) {
      const sent = { ...letter, sentAt: Date.now() };
      letters.unshift(sent);
      events.emit('letter', sent);
    },
  };
}

export type Post = ReturnType<typeof openPost>;
