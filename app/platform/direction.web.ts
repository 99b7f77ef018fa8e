const KEY = 'rightToLeft';

const rightToLeft = localStorage.getItem(KEY) === 'true';
document.documentElement.dir = rightToLeft ? 'rtl' : 'ltr';

export const isRTL = () => rightToLeft;

export const rootDirection = { dir: rightToLeft ? 'rtl' : 'ltr' };

export const setNextDirection = (next: boolean) => localStorage.setItem(KEY, String(next));
