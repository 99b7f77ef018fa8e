import type { PlatformName } from '#/platform/device/device';

/** What a key's width is multiplied with: on a tablet in landscape, on one held upright, and on a phone. */
type Factor = readonly [landscape: number, tablet: number, phone: number];

/** The sizes of a remote's keys, in widths of its smallest one. */
export interface Factors {
  /** The smallest key's own width, as a part of the remote's. */
  key: (device: Device) => number;
  header: Factor;
  corner: Factor;
  arrow: Factor;
  ok: Factor;
  /** From the middle of OK to the outer edge of an arrow, in widths of OK. */
  reach: number;
  rocker: Factor;
  mute: Factor;
  digits: Factor;
  digit: Factor;
}

export interface Device {
  isLandscape?: boolean;
  isTablet: boolean;
  platform: PlatformName;
  /** The screen's sides. */
  long: number;
  short: number;
}

/** A screen of about 16:9, which leaves less height for the same width. */
const isStout = ({ long, short }: Device) => long / short > 1.7 && long / short < 1.9;

export const plainFactors: Factors = {
  key: ({ isTablet }) => (isTablet ? 0.11 : 0.175),
  header: [1.3, 1.2, 1],
  corner: [1.5, 1.3, 1],
  arrow: [1.3, 1.2, 1],
  ok: [1.9, 1.6, 1.4],
  reach: 1.5,
  rocker: [1.4, 1.2, 1.2],
  mute: [1.3, 1, 1],
  digits: [1.3, 1, 1],
  digit: [1.2, 1, 1],
};

export const roomyFactors: Factors = {
  ...plainFactors,
  rocker: [1.4, 1.4, 1.2],
  mute: [1.5, 1.3, 1],
};

export const zazadFactors: Factors = {
  ...roomyFactors,
  key({ isTablet, platform, long }) {
    if (isTablet) return 0.11;
    return platform === 'ios' && long > 780 ? 0.175 : 0.16;
  },
  digits: [1.5, 1.3, 1],
};

export const veylaAmpFactors: Factors = {
  ...roomyFactors,
  key(device) {
    const isIos = device.platform === 'ios';
    if (isStout(device) && !isIos) return 0.12;
    if (device.isTablet) return 0.11;
    return isIos ? 0.175 : 0.16;
  },
  corner: [1.3, 1.1, 1],
  arrow: [1.1, 1.1, 1],
  mute: [1.3, 1.1, 1],
  reach: 1.3,
};

export const veylaFactors: Factors = {
  ...veylaAmpFactors,
  key(device) {
    const isStoutIphone = device.platform === 'ios' && isStout(device);
    return isStoutIphone ? 0.145 : veylaAmpFactors.key(device);
  },
};

/** Every size of a remote that is so wide and high. */
export function remoteSizes(factors: Factors, device: Device, width: number, height: number) {
  const key = width * factors.key(device);
  const pick = ([landscape, tablet, phone]: Factor) =>
    key * (device.isLandscape ? landscape : device.isTablet ? tablet : phone);
  const ok = pick(factors.ok);
  return {
    width,
    height,
    key,
    header: pick(factors.header),
    corner: pick(factors.corner),
    arrow: pick(factors.arrow),
    ok,
    pad: ok * factors.reach * 2,
    rocker: pick(factors.rocker),
    mute: pick(factors.mute),
    digits: pick(factors.digits),
    digit: pick(factors.digit),
    /** The first page; the second one is as high as the remote. */
    page: height / 2 + (device.platform === 'ios' ? 50 : 0),
  };
}

export type RemoteSizes = ReturnType<typeof remoteSizes>;
