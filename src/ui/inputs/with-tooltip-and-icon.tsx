import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { BrandIcon } from '#/icons/BrandIcon';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ControlledTooltip } from './ControlledTooltip';

interface Decoration {
  /** By language or locale, with a "DEFAULT" entry. */
  tooltipContent?: Readonly<Record<string, string>>;
  /** Address of a small picture before the field. */
  icon?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** Gives a field the picture and the explanation that come with it in a configured form. */
export const withTooltipAndIcon = <Props extends object>(Field: ComponentType<Props>) =>
  function DecoratedField({ tooltipContent, icon, wrapperStyle, ...props }: Props & Decoration) {
    const tooltip = tooltipContent && getLocalisation(tooltipContent);
    return (
      <View style={[styles.row, wrapperStyle]}>
        {icon ? (
          <ImgIx
            src={icon}
            width={ICON_SIZE}
            height={ICON_SIZE}
            resizeMode="cover"
            containerStyle={styles.icon}
          />
        ) : null}
        <Field {...(props as unknown as Props)} />
        {tooltip ? (
          <View style={styles.info}>
            <ControlledTooltip
              accessibilityLabel={tooltip}
              backgroundColor={AppColors.primary}
              popover={<Text style={styles.tooltip}>{tooltip}</Text>}
            >
              <BrandIcon name="Info" />
            </ControlledTooltip>
          </View>
        ) : null}
      </View>
    );
  };

const ICON_SIZE = scale(20);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: scale(10) },
  icon: { marginTop: scale(15) },
  info: { marginTop: scale(14) },
  tooltip: { fontSize: scale(13), lineHeight: scale(18), textAlign: 'center', color: AppColors.textPrimary },
});
