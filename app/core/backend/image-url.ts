import { config } from '#/core/config';
import { getPixelRatio } from '#/platform/device/screen';
import { getScreenWidth } from '#/theme/metrics';

/** The size at which a picture is shown: an icon, or a width in points. The whole screen's width without either. */
interface Shown {
  icon?: boolean;
  width?: number;
}

const UPLOAD = '/upload/';

/** Asks the picture service for a picture as large as this screen shows it. Any other address stays as it is. */
export function getImageUrl<Address extends string | null | undefined>(address: Address, { icon, width }: Shown = {}) {
  const isResizable =
    address && config.pictureHosts.some((host: string) => address.includes(host)) && !address.includes('.svg');
  if (!isResizable) return address;
  const ratio = getPixelRatio();
  const whole = getScreenWidth();
  const shown = icon ? whole / 2 : Math.min(width || whole, whole);
  const wanted = [
    'q_auto',
    'g_center',
    'c_fill',
    `dpr_${ratio > 1 ? ratio.toFixed(2) : '1.0'}`,
    `w_${Math.round(shown)}`,
  ];
  return address.replace(UPLOAD, `${UPLOAD}${wanted.join()}/`);
}
