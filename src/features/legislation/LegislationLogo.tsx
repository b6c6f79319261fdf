import { Linking, type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { ValueOf } from '#/constants/table';
import { selectHeaderLogos } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { SVGS } from '#/icons/svgs';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';

export const LegislationLogoVariant = { IGO: 'IGO', OCSE: 'OCSE' } as const;

const PICTURES = { IGO: 'OntarioIGOLogo', OCSE: 'OntarioCSELogo' };

interface Props {
  variant: ValueOf<typeof LegislationLogoVariant>;
  displayRemoteImg?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A regulator's sign, where the operator has to show it. */
export function LegislationLogo({ variant, displayRemoteImg = false, style }: Props) {
  const logo = useAppSelector(selectHeaderLogos).find(({ name }) => name === variant);
  if (!logo?.display) return null;
  const { imgUrl, url = '' } = logo;
  return (
    <View style={style}>
      <Touchable
        accessibilityLabel={variant}
        accessibilityRole="link"
        onPress={() => url.startsWith('http') && Linking.openURL(url)}
      >
        {displayRemoteImg && imgUrl ? (
          <ImgIx src={imgUrl} />
        ) : (
          <SvgXml xml={SVGS[PICTURES[variant]] ?? null} width="100%" height="100%" />
        )}
      </Touchable>
    </View>
  );
}
