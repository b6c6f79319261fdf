import type { DimensionValue } from 'react-native';
import { scale } from '#/ui/theme/sizes';

/** How the pages' own words for places and sizes read here. */
export const getAlignment = (align?: string): 'flex-start' | 'flex-end' | 'center' => {
  if (align === 'left') return 'flex-start';
  return align === 'right' ? 'flex-end' : 'center';
};

export const getCtaWidth = (mode?: string): DimensionValue => (mode === 'full' ? '100%' : 'auto');

/** A share of the row as it is written, a number in scaled units; what is neither has the usual size. */
export function getImageSize(size: string | null | undefined, usual: number): DimensionValue {
  if (size === undefined) return scale(usual);
  if (!size || Number(size) === 0) return '100%';
  if (/^\d+(\.\d+)?%$/.test(size)) return size as DimensionValue;
  return scale(Number(size) || usual);
}

/** Whether anything is left of a text without its tags. */
export const hasContent = (html: string) => html.replace(/<[^>]*>/g, '').trim() !== '';
