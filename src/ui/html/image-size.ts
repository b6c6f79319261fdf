import { Dimensions } from 'react-native';
import { scale } from '#/ui/theme/sizes';

/** The size that an inline style asks for; percentages are of the window. */
export function extractDimensions(style: string): { itemWidth?: number; itemHeight?: number } {
  const { width, height } = Dimensions.get('window');
  const read = (name: string, whole: number) => {
    const number = (unit: string) => style.match(new RegExp(`${name}\\s*:\\s*(\\d+)${unit}`, 'i'))?.[1];
    const pixels = number('px');
    if (pixels) return scale(Number(pixels));
    const share = number('%');
    return share ? (whole * Number(share)) / 100 : undefined;
  };
  return { itemWidth: read('width', width), itemHeight: read('height', height) };
}
