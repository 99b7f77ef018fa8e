const KEY = 'rightToLeft';

/** As on a phone, the device's own language decides until somebody chooses another. */
const rightToLeft = (localStorage.getItem(KEY) ?? String(/^(ar|he)\b/.test(navigator.language))) === 'true';
document.documentElement.dir = rightToLeft ? 'rtl' : 'ltr';

export const isRTL = () => rightToLeft;

export const rootDirection = { dir: rightToLeft ? 'rtl' : 'ltr' };

export const leftToRight = { dir: 'ltr' };

export const setNextDirection = (next: boolean) => localStorage.setItem(KEY, String(next));
