import { useState } from 'react';
import { useAppSelector } from '#/core/state/store';
import { isConnected } from '#/hub/hub-client';
import type { LightControlState } from '#/hub/hub-protocol';
import { sendCommand } from '#/hub/send-command';

/** What the room says of a light, fan or curtain; of one that it doesn't speak of, what was last asked for here. */
export function useDeviceState(uid: string) {
  const told = useAppSelector(({ hub }) => hub.lightControlState?.[uid]);
  const [asked, setAsked] = useState<{ after?: LightControlState; state: LightControlState }>();
  // Whatever the room says of the device since then is newer.
  const state = asked && asked.after === told ? asked.state : (told ?? {});

  /** Sends a command that leads to what is wanted. */
  function ask(command: string, wanted: LightControlState) {
    // Without a connection nothing changes.
    if (isConnected()) setAsked({ after: told, state: { ...state, ...wanted } });
    sendCommand(command);
  }
  return { state, ask };
}
