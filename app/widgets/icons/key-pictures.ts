import { imageRegistry, type Picture } from '#/theme/image-registry';
import temperature from '#/widgets/pictures/control_temperature.svg';
import tvLift from '#/widgets/pictures/control_tv_lift.svg';
import tvRemote from '#/widgets/pictures/control_tv_remote.svg';
import window from '#/widgets/pictures/control_window.svg';
import windowClear from '#/widgets/pictures/control_window_clear.svg';
import windowLight from '#/widgets/pictures/control_window_light.svg';
import windowMax from '#/widgets/pictures/control_window_max.svg';
import windowMedium from '#/widgets/pictures/control_window_medium.svg';

/** What a round key of the type "Svg" can show, in any one colour. */
export const keyPictures = {
  tvRemote,
  temperature,
  lighting: imageRegistry.light_bulb_open,
  curtain: imageRegistry.shade_open2,
  fan: imageRegistry.fan,
  volumeControl: imageRegistry.audioZonesIcon,
  window,
  'window-clear': windowClear,
  'window-light': windowLight,
  'window-medium': windowMedium,
  'window-max': windowMax,
  tvLift,
} satisfies Record<string, Picture>;
