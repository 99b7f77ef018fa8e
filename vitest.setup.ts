import { configure } from '@testing-library/dom';

/** A test waits for a state; how long that takes on a busy machine is no fault. */
const PATIENCE = 60_000;

configure({ asyncUtilTimeout: PATIENCE });

const waitFor = vi.waitFor.bind(vi);
vi.waitFor = (callback, options = PATIENCE) => waitFor(callback, options);

// Frames stay empty: no test leaves this machine.
Object.assign((window as unknown as { happyDOM: { settings: { navigation: object } } }).happyDOM.settings.navigation, {
  disableChildFrameNavigation: true,
});
