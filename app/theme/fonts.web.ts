import light from '@expo-google-fonts/raleway/300Light/Raleway_300Light.ttf';
import regular from '@expo-google-fonts/raleway/400Regular/Raleway_400Regular.ttf';
import semiBold from '@expo-google-fonts/raleway/600SemiBold/Raleway_600SemiBold.ttf';
import { Asset } from 'expo-asset';

const files = [
  { family: 'Raleway-Light', weight: 300, file: light },
  { family: 'Raleway-Light', weight: 600, file: semiBold },
  { family: 'Raleway-Regular', weight: 400, file: regular },
  { family: 'Raleway-Regular', weight: 600, file: semiBold },
];

// A browser fetches a file when the first text needs it, and shows the text in the system's face until then.
const sheet = document.createElement('style');
sheet.textContent = files
  .map(({ family, weight, file }) => {
    const { uri } = Asset.fromModule(file as string);
    return `@font-face{font-family:"${family}";font-weight:${weight};src:url("${uri}");font-display:swap}`;
  })
  .join('');
document.head.append(sheet);

const SERIFS = /Roman|Serif|Caslon|Garamond|Baskerville|Sabon|Saol/;

/** A typeface by name, and a system's face of the same character for when it can't be had. */
export const face = (name: string) => `"${name}", ${SERIFS.test(name) ? 'Georgia, serif' : 'System'}`;
