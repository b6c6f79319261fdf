import { Bitter_400Regular } from '@expo-google-fonts/bitter/400Regular';
import { Bitter_500Medium } from '@expo-google-fonts/bitter/500Medium';
import { Bitter_600SemiBold } from '@expo-google-fonts/bitter/600SemiBold';
import { Bitter_700Bold } from '@expo-google-fonts/bitter/700Bold';
import { Bitter_900Black } from '@expo-google-fonts/bitter/900Black';
import { Asset } from 'expo-asset';

export const FONT_FAMILY = 'Bitter';

const faces = {
  400: Bitter_400Regular,
  500: Bitter_500Medium,
  600: Bitter_600SemiBold,
  700: Bitter_700Bold,
  900: Bitter_900Black,
};

// The browser fetches a face when a text first needs it.
if (typeof FontFace !== 'undefined') {
  const addFace = (file: number, options: FontFaceDescriptors) =>
    document.fonts.add(
      new FontFace(FONT_FAMILY, `url("${Asset.fromModule(file).uri}")`, { display: 'swap', ...options }),
    );
  // Unlike phones, many computers have no flags among their characters.
  const flags = require('country-flag-emoji-polyfill/dist/TwemojiCountryFlags.woff2');
  for (const [weight, file] of Object.entries(faces)) {
    addFace(file, { weight });
    addFace(flags, { weight, unicodeRange: 'U+1F1E6-1F1FF' });
  }
}
