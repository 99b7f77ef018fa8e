import { authenticationType } from '#/core/presets';
import { currentState } from '#/core/state/store';
import { imageRegistry, type Picture } from '#/theme/image-registry';

const pictures = new Map<unknown, Picture>([
  ['DEZ', imageRegistry.dezBackgroundImage],
  ['Cendyn', imageRegistry.cendynBackgroundImage],
  ['SynXis', imageRegistry.synXisBackgroundImage],
]);

/** What the sign-in screens show behind them, by whose account the guest signs in with. */
export const authenticationBackgroundImage = (state = currentState()) => pictures.get(authenticationType(state));
