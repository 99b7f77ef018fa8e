import type { ViewStyle } from 'react-native';
import { isBrowser } from '#/platform/device/device';

/**
 * Cuts off what stands out. What is merely hidden, a browser can still scroll to, when it brings an element into view
 * that is sliding in: all would stay askew.
 */
export const clipped = { overflow: isBrowser ? 'clip' : 'hidden' } as ViewStyle;
