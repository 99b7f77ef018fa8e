/*
 * Shows the channel list, either the remote's own or the shared one under a cover without a
 * colour. A touch on the cover moves the state from covered to arriving, and a timer then scrolls
 * the pager and opens the list.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { BusyLayer } from '#/widgets/BusyLayer';
import type { Remote } from '../remote';
import { TvChannel } from '../TvChannel';
import type { usePager } from '../use-pager';
import { styles } from './ChannelArea.styles';

const ARRIVAL = 250;

interface Props {
  remote: Remote;
  pager: ReturnType<typeof usePager>;
}

/** The shared page of channels. The first touch only brings it up, so that no drag tunes a channel. */
export function ChannelArea({ remote, pager }: Props) {
  const [state, setState] = useState<'covered' | 'arriving' | 'open'>('covered');

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the touch begins it
  useEffect(() => {
    if (state !== 'arriving') return;
    const timer = setTimeout(() => {
      pager.scrollTo(1);
      setState('open');
    }, ARRIVAL);
    // An unmount within that time drops the timer, so nothing scrolls afterwards.
    return () => clearTimeout(timer);
  }, [state]);

  function uncover() {
    // One touch can report itself as pointer and as touch; once the state has moved on, a second
    // call finds nothing to do.
    if (!remote.isAtChannels || state !== 'covered') return;
    pager.beginMove();
    setState('arriving');
  }

  if (remote.table.hasOwnChannels) return <TvChannel send={remote.send} />;
  return (
    <View style={styles.area}>
      <TvChannel selectChannelBtnPreset={remote.table.categoryPreset} />
      {state !== 'open' && <View onPointerDown={uncover} onTouchStart={uncover} style={styles.cover} />}
      {state === 'arriving' && <BusyLayer color={remote.colors.primary ?? remote.colors.busy} />}
    </View>
  );
}
