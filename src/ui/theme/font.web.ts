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
  for (const [weight, file] of Object.entries(faces)) {
    const { uri } = Asset.fromModule(file);
    document.fonts.add(new FontFace(FONT_FAMILY, `url("${uri}")`, { weight, display: 'swap' }));
  }
}
