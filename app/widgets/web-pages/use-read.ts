import { useEffect, useState } from 'react';

/** Reads what only this screen needs, anew for each `subject`. If it doesn't come, the screen offers another try. */
export function useRead<Value>(read: () => Promise<Value>, subject: unknown) {
  const [value, setValue] = useState<Value>();
  const [failure, setFailure] = useState<unknown>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the subject says when to read
  useEffect(() => {
    let isWanted = true;
    read().then((next) => isWanted && setValue(next), setFailure);
    return () => {
      isWanted = false;
    };
  }, [subject]);

  if (failure) throw failure;
  return value;
}
