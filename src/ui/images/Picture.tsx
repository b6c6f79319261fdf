import { Image, type ImageProps } from 'expo-image';

export interface PictureProps extends Omit<ImageProps, 'transition'> {
  /** How long the picture takes to appear, in milliseconds. */
  transition?: number;
}

/** One picture, which fills the place that its style gives it. */
export const Picture = (props: PictureProps) => <Image {...props} />;
