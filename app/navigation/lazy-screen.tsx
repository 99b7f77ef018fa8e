import {
  Component,
  type ComponentType,
  type LazyExoticComponent,
  lazy,
  type ReactNode,
  Suspense,
  useEffect,
  useReducer,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '#/core/config';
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

/** A script that bad Wi-Fi kept away can be asked for again; the rest of the app goes on meanwhile. */
class RetryBoundary extends Component<{ onRetry: () => void; children: ReactNode }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  retry = () => {
    this.props.onRetry();
    this.setState({ hasFailed: false });
  };

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <Notice
        text={translate('SOMETHING_WENT_WRONG')}
        buttons={[
          { label: translate('RETRY'), onPress: this.retry },
          { label: translate('GO_BACK'), onPress: goBack },
        ]}
      />
    );
  }
}

interface Source<Props> {
  load: () => Promise<ComponentType<Props>>;
  Content: LazyExoticComponent<ComponentType<Props>>;
}

/** A script that bad Wi-Fi keeps on its way for too long counts as lost. */
const read = <Props,>(load: Source<Props>['load']) =>
  lazy(async () => {
    const giveUp = new Promise<never>((_, reject) => {
      setTimeout(() => reject(new Error('timeout')), config.apiRequestTimeout);
    });
    return { default: await Promise.race([load(), giveUp]) };
  });

function LazyScreen<Props extends object>({ source, props }: { source: Source<Props>; props: Props }) {
  useLanguage();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const readAgain = () => {
    source.Content = read(source.load);
    redraw();
  };
  return (
    <RetryBoundary onRetry={readAgain}>
      <Suspense fallback={<Loading />}>
        <source.Content {...props} />
      </Suspense>
    </RetryBoundary>
  );
}

/**
 * A screen whose module is read when it first opens: `lazyScreen(() => import('./Folio').then((m) => m.Folio))`.
 * It is drawn anew when the language changes.
 */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const source: Source<Props> = { load, Content: read(load) };
  return Object.assign((props: Props) => <LazyScreen source={source} props={props} />, {
    /** Reads the module ahead, for a screen that must open without a network as well. */
    preload: () => load().catch(() => {}),
  });
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
