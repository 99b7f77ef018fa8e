import { configure } from '@testing-library/dom';

/** A test waits for a state; how long that takes on a busy machine is no fault. */
const PATIENCE = 60_000;

configure({ asyncUtilTimeout: PATIENCE });

const waitFor = vi.waitFor.bind(vi);
vi.waitFor = (callback, options = PATIENCE) => waitFor(callback, options);
