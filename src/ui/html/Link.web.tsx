import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';
import { Text } from '#/ui/theme/Text';
import type { LinkProps } from './link-props';

const Anchor = Text as ComponentType<TextProps & { href: string }>;

/** The browser's own link, which the keyboard reaches; where it leads stays with the app. */
export const Link = ({ onPress, ...props }: LinkProps) => (
  <Anchor
    {...props}
    onPress={(event) => {
      event.preventDefault();
      onPress(event);
    }}
  />
);
