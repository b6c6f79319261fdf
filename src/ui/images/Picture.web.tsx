import { Image, type ImageSource } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureProps } from './Picture';

/**
 * The browser's own image for whatever has an address. The library draws each picture several times over, which a
 * long list of games would feel.
 */
export function Picture(props: PictureProps) {
  const { source, recyclingKey } = props;
  return typeof source === 'object' && source && 'uri' in source ? (
    // In the same element the last picture would stay in sight until the next one is there.
    <RemotePicture key={recyclingKey} {...props} source={source} />
  ) : (
    <Image {...props} />
  );
}

function RemotePicture({ transition = 0, ...props }: PictureProps & { source: ImageSource }) {
  const { source, alt, accessibilityLabel = alt, contentFit, style } = props;
  const [start] = useState(() => performance.now());
  return (
    <img
      src={source.uri}
      alt={accessibilityLabel ?? ''}
      aria-hidden={props['aria-hidden']}
      data-testid={props.testID}
      decoding="async"
      draggable={false}
      style={{ ...fill, objectFit: contentFit, ...(StyleSheet.flatten(style) as object) }}
      onLoad={({ currentTarget: image, timeStamp }) => {
        // Each fade is a layer of its own to the browser: only a picture that kept the player waiting gets one.
        if (timeStamp - start > transition) image.animate([{ opacity: 0 }, { opacity: 1 }], transition);
        const { currentSrc: url, naturalWidth: width, naturalHeight: height } = image;
        props.onLoad?.({ cacheType: 'none', source: { url, width, height, mediaType: null } });
        props.onDisplay?.();
      }}
      onError={() => props.onError?.({ error: `No picture at ${source.uri}` })}
    />
  );
}

const fill = { width: '100%', height: '100%' };
