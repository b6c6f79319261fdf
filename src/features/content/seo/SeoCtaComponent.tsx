import { View } from 'react-native';
import type { ButtonType } from '#/constants/content';
import { followLink } from '#/core/navigation/follow-link';
import { flag, record, type Served, text, word } from '#/core/served/shapes';
import { CtaButton } from '../CtaButton';
import { getAlignment, getCtaWidth } from './layout';

export const seoCta = record({
  to: text,
  message: text,
  align: text,
  type: word<ButtonType>(),
  mode: text,
  leftIcon: text,
  rightIcon: text,
  disabled: flag,
  isLineCta: flag,
});

export function SeoCtaComponent({
  to,
  message,
  align = 'left',
  type,
  mode,
  isLineCta = false,
  ...button
}: Served<typeof seoCta>) {
  if (!message?.trim() || !to?.trim()) return null;
  return (
    <View style={{ width: getCtaWidth(mode), alignSelf: getAlignment(isLineCta ? 'center' : align) }}>
      <CtaButton
        {...button}
        title={message}
        type={isLineCta ? 'tertiary' : type}
        onPress={() => followLink(to)}
      />
    </View>
  );
}
