import { Asset } from 'expo-asset';
import file from '#/assets/fonts/Zevlora.ttf';

export const FONT_NAME = 'Zevlora';

if (typeof FontFace !== 'undefined') {
  const face = new FontFace(FONT_NAME, `url("${Asset.fromModule(file).uri}")`, { display: 'block' });
  document.fonts.add(face);
  // Icons stand on every screen: better there before the first one is drawn.
  face.load();
}
