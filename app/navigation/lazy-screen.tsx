import { Component, type ComponentType, type ReactNode, useEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '#/core/config';
import { useChanged } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { translate, useLanguage } from '#/i18n/translate';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import { Notice } from './Notice';
import { goBack } from './navigation-service';

/** A screen read from the device is there before this shows. */
const SPINNER_DELAY = 250;

function Loading() {
  const [isLate, setLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setLate(true), SPINNER_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View testID="screen-loading" style={styles.loading}>
      <TaActivityIndicator show={isLate} />
    </View>
  );
}

/** Says that a screen's script didn't come, and asks for it again by itself once the device is back online. */
function ScriptMissing({ retry }: { retry: () => void }) {
  const internetOn = useAppSelector((state) => state.metaInfo.internetOn);
  useChanged(internetOn, (isOn) => isOn && retry());

  return (
    <Notice
      text={translate('SOMETHING_WENT_WRONG')}
      buttons={[
        { label: translate('RETRY'), onPress: retry },
        { label: translate('GO_BACK'), onPress: goBack },
      ]}
    />
  );
}

/** A script that bad Wi-Fi kept away can be asked for again; the rest of the app goes on meanwhile. */
class RetryBoundary extends Component<{ children: ReactNode }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? <ScriptMissing retry={this.retry} /> : this.props.children;
  }
}

interface Source<Props> {
  load: () => Promise<ComponentType<Props>>;
  /** Once its module has been read. */
  Screen?: ComponentType<Props>;
}

/** A script that bad Wi-Fi keeps on its way for too long counts as lost. */
function read<Props>(source: Source<Props>) {
  const giveUp = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('timeout')), config.apiRequestTimeout);
  });
  return Promise.race([source.load(), giveUp]).then((Screen) => {
    source.Screen = Screen;
  });
}

/** Not React's own `lazy`: that holds back what has just arrived for 300 ms, to spare people a flicker. */
function LazyContent<Props extends object>({ source, props }: { source: Source<Props>; props: Props }) {
  const [failure, setFailure] = useState<unknown>();
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (!source.Screen) read(source).then(redraw, setFailure);
  }, [source]);

  if (failure) throw failure;
  return source.Screen ? <source.Screen {...props} /> : <Loading />;
}

function LazyScreen<Props extends object>(content: { source: Source<Props>; props: Props }) {
  useLanguage();
  return (
    <RetryBoundary>
      <LazyContent {...content} />
    </RetryBoundary>
  );
}

/**
 * A screen whose module is read when it first opens: `lazyScreen(() => import('./Folio').then((m) => m.Folio))`.
 * It is drawn anew when the language changes.
 */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const source: Source<Props> = { load };
  return Object.assign((props: Props) => <LazyScreen source={source} props={props} />, {
    /** Reads the module ahead, also for a screen that must open without a network. */
    preload: async () => (source.Screen ? undefined : read(source).catch(() => {})),
  });
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
