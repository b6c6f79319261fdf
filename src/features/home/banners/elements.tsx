import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { BUTTON_MODES } from '#/constants/content';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { followLink } from '#/core/navigation/follow-link';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { CtaButton, FLEX_POSITIONS_MAP } from '#/features/content/entry';
import { useVideoPlayer, VideoView } from '#/platform/video';
import { withAnimation } from '#/ui/animations/with-animation';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import {
  type ButtonContent,
  chooseImage,
  type ImageListContent,
  type TermsContent,
  type VideoContent,
} from './content';

interface Element<Content> {
  content: Content;
}

export function BannersButtonComponent({ content }: Element<ButtonContent>) {
  const { name, link = '', mode, position = 'center', type = 'tertiary' } = content;
  if (!name) return null;

  const [title, subtitle] = name.split(';');
  const press = () => {
    if (link.includes('register')) trackElement(ELEMENTS_CATEGORY.PROMOTION, ELEMENT_ID.REGISTER_BUTTON);
    followLink(link);
  };
  return (
    <View
      style={[
        styles.button,
        { alignSelf: FLEX_POSITIONS_MAP[position] },
        mode === BUTTON_MODES.FULL && styles.wide,
      ]}
    >
      <CtaButton title={title} subtitle={subtitle} type={type} onPress={press} />
    </View>
  );
}

interface Picture {
  /** Of a poster; by default the picture fills the screen behind everything else of the slide. */
  frame?: { width: number; height: number };
}

export const BannersImageListComponent = ({ content, frame }: Element<ImageListContent> & Picture) => (
  <SlideImage src={chooseImage(content)} frame={frame} />
);

/** What it shows stands in its upper part, which a poster keeps. */
const posterCrop = { crop: 'top' };

export function SlideImage({ src, frame }: { src?: string } & Picture) {
  const screen = useSafeAreaFrame();
  const { width, height } = frame ?? screen;
  return (
    <View aria-hidden style={styles.background}>
      <ImgIx
        src={src}
        width={width}
        height={height}
        resizeMode="cover"
        thumbnailCoeff={0.1}
        urlProps={frame && posterCrop}
      />
    </View>
  );
}

/** The picture gives way to the video once that plays. */
export function BannersVideoComponent({ content, frame }: Element<VideoContent> & Picture) {
  const source = content.videoLinkMobileApp ?? content.videoLinkMobile;
  const fallback = content.backgroundImageMobileApp ?? content.backgroundImageMobile;
  const [isPlaying, setIsPlaying] = useState(false);
  return (
    <>
      {source ? <SlideVideo source={source} isShown={isPlaying} onPlay={() => setIsPlaying(true)} /> : null}
      {withAnimation(isPlaying ? null : <SlideImage src={fallback} frame={frame} />, {
        style: styles.background,
      })}
    </>
  );
}

interface SlideVideoProps {
  source: string;
  isShown: boolean;
  onPlay: () => void;
}

function SlideVideo({ source, isShown, onPlay }: SlideVideoProps) {
  const player = useVideoPlayer(source, (created) => {
    created.muted = true;
    created.loop = true;
    created.play();
  });
  const reportPlaying = useEffectEvent(onPlay);
  useEffect(() => {
    const subscription = player.addListener('playingChange', ({ isPlaying }) => {
      if (isPlaying) reportPlaying();
    });
    return () => subscription.remove();
  }, [player]);
  return (
    <VideoView
      aria-hidden
      player={player}
      nativeControls={false}
      contentFit="cover"
      style={[styles.background, !isShown && styles.hidden]}
    />
  );
}

export function BannersTermsComponent({ content }: Element<TermsContent>) {
  const { navigate } = useNavigation();
  const title = translate('generic.termsAndConditions');
  return (
    <Touchable
      accessibilityRole="link"
      onPress={() => navigate('HtmlModal', { html: content?.content ?? '', title })}
      style={styles.terms}
    >
      <Text style={styles.termsText}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { zIndex: 5, overflow: 'hidden', borderRadius: scale(10) },
  wide: { width: '100%' },
  background: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
  hidden: { opacity: 0 },
  terms: { zIndex: 5, minHeight: 44, alignSelf: 'center', justifyContent: 'center' },
  termsText: {
    fontSize: scale(12),
    fontWeight: '700',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
});
