import { useState } from 'react';
import { Dimensions, PixelRatio, StyleSheet, View } from 'react-native';
import type { ImgIxParams } from '#/core/utils/images';
import { getImgIx } from './image-url';
import { ProgressiveImage, type ProgressiveImageProps } from './ProgressiveImage';
import { getImageHeaders } from './request-headers';

interface Props extends Omit<ProgressiveImageProps, 'source' | 'thumbnailSource'> {
  /** A path under the image host or a whole address; without it nothing is drawn. */
  src?: string | null;
  /** Share of the size at which a blurred picture is shown first. */
  thumbnailCoeff?: number;
  thumbnailBlur?: number;
  urlProps?: ImgIxParams;
  /** Loads an SVG from where it is, not from the CDN. */
  skipForVector?: boolean;
}

/** A picture in just the pixels that its frame needs. */
export function ImgIx({
  src,
  width,
  height,
  thumbnailCoeff,
  thumbnailBlur = 20,
  urlProps,
  skipForVector = false,
  ...image
}: Props) {
  const [measuredWidth, setMeasuredWidth] = useState(width);
  if (!src) return null;
  if (!measuredWidth && !width && !height) {
    return (
      <View
        style={[styles.measure, image.containerStyle]}
        onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width)}
      />
    );
  }

  const frame = { width: width || measuredWidth, height };
  const headers = getImageHeaders();
  const isVector = src.endsWith('.svg');
  if ((isVector && skipForVector) || /\.(gif|json|lottie)$/.test(src)) {
    return <ProgressiveImage {...image} {...frame} source={{ uri: src, headers }} />;
  }

  const pixels = (share = 1): ImgIxParams => ({
    w: frame.width ? PixelRatio.getPixelSizeForLayoutSize(frame.width * share) : undefined,
    h: frame.height ? PixelRatio.getPixelSizeForLayoutSize(frame.height * share) : undefined,
    ...urlProps,
  });
  const thumbnailSource =
    thumbnailCoeff && !isVector
      ? getImgIx(src, { ...pixels(thumbnailCoeff), blur: thumbnailBlur })
      : undefined;
  return (
    <ProgressiveImage
      {...image}
      {...frame}
      source={{ uri: getImgIx(src, pixels()), headers }}
      thumbnailSource={thumbnailSource}
    />
  );
}

const styles = StyleSheet.create({
  measure: { width: '100%', height: '100%', maxHeight: Dimensions.get('screen').height },
});
