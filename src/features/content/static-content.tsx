import { Children, type ComponentType, type ReactNode } from 'react';
import { View } from 'react-native';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { StaticContentElement } from '#/core/static-config/types';
import { getState } from '#/core/store/store';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { Text } from '#/ui/theme/Text';
import { StaticContentCTA } from './blocks/StaticContentCTA';
import { StaticContentGameThumbnails } from './blocks/StaticContentGameThumbnails';
import { StaticContentImageBlock } from './blocks/StaticContentImageBlock';
import { StaticContentReference } from './blocks/StaticContentReference';
import { StaticContentTable } from './blocks/StaticContentTable';
import { StaticContentText } from './blocks/StaticContentText';
import { StaticContentFloatingBanner } from './floating-banner';

/** What draws each kind of element; any other kind only holds its children. */
const components = new Map<string, (props: never) => ReactNode>([
  ['Text', StaticContentText],
  ['GameThumbnails', StaticContentGameThumbnails],
  ['ImageBlock', StaticContentImageBlock],
  ['CTA', StaticContentCTA],
  ['Reference', StaticContentReference],
  ['TableBlock', StaticContentTable],
  ['FloatingBanner', StaticContentFloatingBanner],
]);

/** Further properties for all elements of a kind. */
export type ComponentProps = Readonly<Record<string, object>>;

interface Props {
  content: unknown;
  componentProps?: ComponentProps;
}

/** A page of the operator as native views. */
export const StaticContentParser = ({ content, componentProps = {} }: Props) =>
  asViews(deserializeSafely(content, componentProps, '0'));

/** The position in the tree is the key of an element without one, so that it stays itself when the page is drawn again. */
export function deserializeElement(
  value: unknown,
  componentProps: ComponentProps = {},
  position = '0',
): ReactNode {
  if (typeof value !== 'object' || value === null) return value as ReactNode;
  if (Array.isArray(value)) {
    return value.map((item, index) => deserializeSafely(item, componentProps, `${position}.${index}`));
  }

  const { type, key, props = {} } = value as StaticContentElement;
  if (typeof type !== 'string') throw new AppError('Deserialization error: element type must be string');
  if (!isForThisPlayer(props.target)) return null;

  const { children, key: ownKey, ...rest } = props;
  const hasChildren = Array.isArray(children) && children.length > 0;
  const Block = (components.get(type) ?? Container) as ComponentType<Record<string, unknown>>;
  return (
    <ContentBoundary key={ownKey ?? key ?? position} name={type}>
      <Block content="" {...rest} {...(Object.hasOwn(componentProps, type) && componentProps[type])}>
        {hasChildren ? deserializeElement(children, componentProps, position) : children}
      </Block>
    </ContentBoundary>
  );
}

const reported = new WeakSet<object>();

/** A mistyped element is left out, and reported the first time. */
function deserializeSafely(value: unknown, componentProps: ComponentProps, position: string): ReactNode {
  try {
    return deserializeElement(value, componentProps, position);
  } catch (failure) {
    if (typeof value === 'object' && value && !reported.has(value)) {
      reported.add(value);
      getLogger().error(new AppError(`Left out element ${position} of a page`, 'ContentError', failure));
    }
    return null;
  }
}

function isForThisPlayer(target: string | undefined): boolean {
  const isLoggedIn = selectIsLoggedIn(getState());
  return !(target === 'loggedIn' && !isLoggedIn) && !(target === 'loggedOut' && isLoggedIn);
}

const Container = ({ children }: { children?: ReactNode }) => <View>{asViews(children)}</View>;

/** A bare text may only stand inside a text. */
const asViews = (content: ReactNode): ReactNode =>
  Children.map(content, (child) =>
    typeof child === 'string' || typeof child === 'number' ? <Text>{child}</Text> : child,
  );
