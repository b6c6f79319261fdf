import { StyleSheet, View } from 'react-native';
import type { ButtonType } from '#/constants/content';
import { followLink } from '#/core/navigation/follow-link';
import { list, nullable, record, type Served, text, word } from '#/core/served/shapes';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { CtaButton } from '../CtaButton';
import { getAlignment, getCtaWidth, getImageSize } from './layout';

const THUMBNAIL = 0.1;

export const seoImage = record({
  src: text,
  alt: text,
  /** Null is as wide and as high as there is room for. */
  width: nullable(text),
  height: nullable(text),
  align: text,
  imageLink: text,
  ctas: list(
    record(
      {
        link: text,
        message: text,
        ctaMode: text,
        ctaType: word<ButtonType>(),
        leftIcon: text,
        rightIcon: text,
      },
      ['link', 'message'],
    ),
  ),
  ctaGroupAlign: text,
});

/** A picture, which may lead somewhere, and buttons beneath it. */
export function SeoImageComponent({
  src,
  alt,
  width,
  height,
  align = 'left',
  imageLink,
  ctas = [],
  ctaGroupAlign,
}: Served<typeof seoImage>) {
  const isVector = src?.endsWith('.svg') === true;
  const frame = [
    styles.frame,
    {
      alignSelf: getAlignment(align),
      width: getImageSize(width, 300),
      height: isVector ? scale(150) : getImageSize(height, 350),
      borderRadius: isVector ? 0 : DEFAULT_BORDER_RADIUS,
    },
  ];
  const picture = (
    <ImgIx
      src={src}
      alt={alt}
      thumbnailCoeff={THUMBNAIL}
      resizeMode={isVector ? 'contain' : 'cover'}
      containerStyle={styles.filling}
    />
  );
  return (
    <View style={styles.image}>
      {src && !imageLink && <View style={frame}>{picture}</View>}
      {src && imageLink && (
        <Touchable accessibilityLabel={alt} onPress={() => followLink(imageLink)} style={frame}>
          {picture}
        </Touchable>
      )}
      {ctas.length > 0 && (
        <View style={[styles.row, { justifyContent: getAlignment(ctaGroupAlign) }]}>
          {ctas
            .filter(({ link, message }) => link && message)
            .map(({ link, message, ctaMode, ctaType, leftIcon, rightIcon }, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a button of a page has no other identity.
              <View key={position} style={{ width: getCtaWidth(ctaMode) }}>
                <CtaButton
                  title={message}
                  type={ctaType}
                  leftIcon={leftIcon}
                  rightIcon={rightIcon}
                  onPress={() => followLink(link)}
                />
              </View>
            ))}
        </View>
      )}
    </View>
  );
}

export const seoImageList = record({ images: list(record({ src: text, alt: text }, ['src'])), align: text });

export const SeoImageListComponent = ({ images = [], align = 'left' }: Served<typeof seoImageList>) => (
  <View style={[styles.row, styles.list, { justifyContent: getAlignment(align) }]}>
    {images.map(({ src, alt }, position) => (
      <ImgIx
        // biome-ignore lint/suspicious/noArrayIndexKey: a page may show a picture twice.
        key={position}
        src={src}
        alt={alt}
        width={scale(60)}
        height={scale(48)}
        thumbnailCoeff={THUMBNAIL}
        resizeMode="contain"
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  image: { gap: scale(15), marginBottom: scale(16) },
  frame: { maxWidth: '100%', overflow: 'hidden' },
  filling: { width: '100%', height: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(7) },
  list: { rowGap: scale(14), marginBottom: scale(16) },
});
