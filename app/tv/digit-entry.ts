/** Milliseconds in which a further digit belongs to the same number. */
const PAUSE = 2000;
const LONGEST = 3;

/** Puts the digits that are typed together into one number, and sends it when it is whole. */
export function openDigitEntry(send: (number: string) => void) {
  let typed = '';
  let timer: ReturnType<typeof setTimeout> | undefined;

  function clear() {
    clearTimeout(timer);
    typed = '';
  }

  function finish() {
    const number = typed;
    clear();
    send(number);
  }

  return {
    clear,
    add(digit: string) {
      typed += digit;
      clearTimeout(timer);
      if (typed.length === LONGEST) finish();
      else timer = setTimeout(finish, PAUSE);
    },
  };
}
