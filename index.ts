import '#/platform/touch/gesture-root';
import { startApp } from '#/App';

// On a desktop the page around the app's window loads the same script; only the window runs it.
if (!('isDesk' in globalThis)) startApp();
