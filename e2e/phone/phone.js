// A phone that knows only as much as the app needs to draw its first screen. It runs before the app's bundle, in the
// same empty world, and finds `report` there for whatever goes wrong.

/* What the phones' engine lacks */

for (const name of ['console', 'WebAssembly', 'SharedArrayBuffer', 'Iterator']) delete globalThis[name];
for (const name of ['PluralRules', 'ListFormat', 'RelativeTimeFormat', 'Locale', 'Segmenter']) delete Intl[name];
delete Array.prototype.toSorted;
delete Object.groupBy;

/* Native modules */

class Shared {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
}

/** Answers whatever is asked for by its name: a class, a promise of nothing, or a function that does nothing. */
function standInFor(name) {
  if (/^[A-Z]/.test(name)) return Shared;
  if (name.endsWith('Async')) return async () => null;
  return () => ({ remove() {} });
}

const native = (own) =>
  new Proxy(own, {
    get: (_, name) =>
      name in own || typeof name === 'symbol' || /^(then|ViewPrototypes)$/.test(name) ? own[name] : standInFor(name),
  });

const screen = { width: 1080, height: 2400, scale: 3, fontScale: 1 };
const area = { frame: { x: 0, y: 0, width: 360, height: 800 }, insets: { top: 32, left: 0, right: 0, bottom: 24 } };
const Dimensions = { window: screen, screen, windowPhysicalPixels: screen, screenPhysicalPixels: screen };

const booted = Promise.resolve();
const succeed = (_, callback) => callback(null);

/** One module in place of all: no two of them mean different things by the same name. */
const kit = native({
  getConstants: () => ({ Dimensions, initialWindowMetrics: area }),
  manifest: '{}',
  getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en' }],
  getInitialURL: async () => null,
  getLastNotificationResponse: () => null,
  getCurrentState: async () => ({ type: 'none', isConnected: false }),
  getStaticFeatureFlag: () => false,
  // Nothing is kept on it yet.
  multiGet: (keys, callback) =>
    callback(
      null,
      keys.map((key) => [key, null]),
    ),
  multiSet: succeed,
  multiRemove: succeed,
  queueMicrotask: (task) => void booted.then(task).catch(report),
  reportException: ({ message }) => report(message),
  installTurboModule() {
    globalThis.__workletsModuleProxy = kit;
    globalThis.__reanimatedModuleProxy = kit;
  },
});

const featureFlags = new Proxy({}, { get: () => () => false });
const MISSING = /^(Expo(Go|Updates|Observe)|EXDev.*|NativeUnimoduleProxy|NativePerformanceCxx)$/;

const modules = new Proxy(
  {},
  {
    get(_, name) {
      if (/FeatureFlags/.test(name)) return featureFlags;
      return MISSING.test(name) ? undefined : kit;
    },
  },
);

/* The screen: a tree of views, each with its properties and its children */

let shown = [];

const view = (props, children = []) => Object.defineProperty({}, 'is', { value: { props, children } });

const display = native({
  createNode: (_tag, _type, _root, props) => view(props),
  cloneNodeWithNewChildren: ({ is }, children) => view(is.props, children),
  cloneNodeWithNewProps: ({ is }, props) => view({ ...is.props, ...props }, is.children),
  cloneNodeWithNewChildrenAndProps: ({ is }, children, props) => view({ ...is.props, ...props }, children),
  appendChild: ({ is }, child) => is.children.push(child),
  createChildSet: () => [],
  appendChildToSet: (set, child) => set.push(child),
  completeRoot(_root, set) {
    shown = set;
  },
});

const textsIn = (views) => views.flatMap(({ is }) => [is.props.text ?? [], textsIn(is.children)].flat());

/* What the bundle looks for by name */

Object.assign(globalThis, {
  HermesInternal: { hasPromise: () => true },
  __RUNTIME_KIND: 1,
  nativeModuleProxy: modules,
  nativeFabricUIManager: display,
  requestAnimationFrame: (draw) => setTimeout(draw, 16, 0),
  cancelAnimationFrame: clearTimeout,
  RN$Bridgeless: true,
  RN$registerCallableModule() {},
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager() {},
  expo: {
    modules,
    EventEmitter: Shared,
    NativeModule: Shared,
    SharedObject: Shared,
    SharedRef: Shared,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  },
  textsOnScreen: () => textsIn(shown),
});
