import type { ImageLoadEventData, ImageProps, ImageSource } from 'expo-image';
import { useState } from 'react';
import {
  Dimensions,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSignalValue } from '#/core/signals';
import { tryAgainSignal } from '#/core/try-again';
import { getImgType } from '#/core/utils/images';
import { FallbackImage } from '#/icons/assets';
import { useOrientation } from '#/ui/theme/orientation';
import { AnimationFile } from './AnimationFile';
import { Picture } from './Picture';

type Source = ImageSource | number;

export interface ProgressiveImageProps
  extends Omit<
    ImageProps,
    'source' | 'contentFit' | 'tintColor' | 'onProgress' | 'defaultSource' | 'resizeMode'
  > {
  source?: Source;
  /** Shown until the picture is there. */
  thumbnailSource?: ImageSource | string;
  width?: number;
  height?: number;
  maxHeight?: number;
  resizeMode?: 'contain' | 'cover';
  errorSource?: Source;
  waitForThumbLoad?: boolean;
  /** Does not try again what failed before. */
  shouldCacheErrors?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const FADE_IN = 300;
const screenHeight = Dimensions.get('screen').height;

/** What became of each address since the app started. */
const loads = new Map<string, 'loaded' | 'error'>();

const getUri = (source: Source | string | undefined) =>
  (typeof source === 'object' ? source.uri : typeof source === 'string' ? source : '') ?? '';

/** A picture that takes a missing side from its own proportions, and gives way to another when it cannot load. */
export function ProgressiveImage({
  source,
  thumbnailSource,
  width = 0,
  height = 0,
  maxHeight,
  resizeMode = 'contain',
  errorSource = FallbackImage,
  waitForThumbLoad = false,
  shouldCacheErrors = false,
  style,
  containerStyle,
  ...image
}: ProgressiveImageProps) {
  const uri = getUri(source);
  const thumbnailUri = getUri(thumbnailSource);
  const type = getImgType(uri);
  const orientation = useOrientation();

  const attempt = useSignalValue(tryAgainSignal);
  const subject = `${attempt} ${uri} ${thumbnailUri}`;
  const [failedSubject, setFailedSubject] = useState<string>();
  const hasFailedBefore = loads.get(uri) === 'error' || loads.get(thumbnailUri) === 'error';
  const hasFailed = failedSubject === subject || (shouldCacheErrors && hasFailedBefore);
  const [isLoaded, setIsLoaded] = useState(() => loads.has(uri));
  const [isThumbnailLoaded, setIsThumbnailLoaded] = useState(() => loads.has(uri) || loads.has(thumbnailUri));
  const [loadedRatio, setLoadedRatio] = useState<number>();
  // A recycled tile shows another picture than the one this was learned from.
  const [knownUri, setKnownUri] = useState(uri);
  if (uri !== knownUri) {
    setKnownUri(uri);
    setIsLoaded(loads.has(uri));
    setIsThumbnailLoaded(loads.has(uri) || loads.has(thumbnailUri));
    setLoadedRatio(undefined);
  }
  const [measured, setMeasured] = useState<LayoutRectangle>();

  const ratio = loadedRatio ?? (type.isVector || hasFailed ? 1 : undefined);
  const frameWidth = width || measured?.width;
  const frameHeight =
    height || maxHeight || (frameWidth && ratio ? frameWidth / ratio : undefined) || measured?.height;

  if (!frameWidth && !frameHeight) {
    return (
      <View
        style={[styles.measure, containerStyle]}
        onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout)}
      />
    );
  }

  const frame: StyleProp<ViewStyle> = [
    styles.container,
    {
      width: frameWidth || '100%',
      height: frameHeight || '100%',
      maxHeight: maxHeight || height || screenHeight,
    },
    containerStyle,
  ];
  const look = [StyleSheet.absoluteFill, style, styles.transparent];
  const picture = { ...image, contentFit: resizeMode, transition: FADE_IN, style: look };

  const fail = (address: string) => {
    loads.set(address, 'error');
    setFailedSubject(subject);
  };
  const load = (address: string, { source: natural }: ImageLoadEventData) => {
    if (loads.get(address) !== 'error') loads.set(address, 'loaded');
    const isSized = width && height;
    if (!isSized && !loadedRatio && natural.width && natural.height) {
      setLoadedRatio(natural.width / natural.height);
    }
  };

  if (hasFailed) {
    return (
      <View style={frame}>
        <Picture {...picture} source={errorSource} />
      </View>
    );
  }
  if (type.isLottie) {
    return (
      <View style={frame}>
        <AnimationFile uri={uri} resizeMode={resizeMode} style={look} onError={() => fail(uri)} />
      </View>
    );
  }
  if (type.isVector || type.isGif) {
    return (
      <View style={frame}>
        <Picture
          {...picture}
          key={orientation}
          source={source}
          recyclingKey={uri}
          onLoad={type.isGif ? (event) => load(uri, event) : undefined}
          onError={() => fail(uri)}
        />
      </View>
    );
  }

  const showsThumbnail = Boolean(thumbnailUri) && !isLoaded;
  return (
    <View style={frame}>
      {showsThumbnail && (
        <Picture
          {...picture}
          aria-hidden
          source={thumbnailSource}
          recyclingKey={thumbnailUri}
          onLoad={(event) => {
            load(thumbnailUri, event);
            setIsThumbnailLoaded(true);
          }}
          onError={() => fail(thumbnailUri)}
        />
      )}
      {source && (isThumbnailLoaded || !thumbnailUri || !waitForThumbLoad) && (
        <Picture
          {...picture}
          source={source}
          recyclingKey={uri}
          onLoad={(event) => {
            load(uri, event);
            image.onLoad?.(event);
          }}
          onDisplay={() => {
            if (showsThumbnail) setTimeout(() => setIsLoaded(true), FADE_IN);
          }}
          onError={() => fail(uri)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // A view without any height would never load its picture.
  container: { position: 'relative', flexGrow: 0, minHeight: 1, overflow: 'hidden' },
  measure: { width: '100%', height: '100%' },
  transparent: { backgroundColor: 'transparent' },
});
