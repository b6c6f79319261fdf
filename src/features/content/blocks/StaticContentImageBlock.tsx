import { StyleSheet } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { ImgIx } from '#/ui/images/ImgIx';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

/** The width of the screen held upright. */
export function usePortraitWidth(): number {
  const { width, height } = useSafeAreaFrame();
  return Math.min(width, height);
}

interface Props {
  src?: string;
  /** Devices that the picture is meant for; either field may say so. */
  target?: string;
  device?: string;
  maxHeight?: number;
}

const isForPhones = (device: string | undefined) => device === 'all' || device === 'mobile';

export const StaticContentImageBlock = ({ src, target, device, maxHeight }: Props) =>
  isForPhones(target) || isForPhones(device) ? <StaticContentImage src={src} maxHeight={maxHeight} /> : null;

function StaticContentImage({ src, maxHeight }: Pick<Props, 'src' | 'maxHeight'>) {
  const width = usePortraitWidth() - 2 * DEFAULT_HORIZONTAL_PADDING;
  return <ImgIx src={src} width={width} maxHeight={maxHeight} containerStyle={styles.image} />;
}

const styles = StyleSheet.create({
  image: { maxWidth: '100%', marginVertical: scale(15), borderRadius: scale(5) },
});
