import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { followLink } from '#/core/navigation/follow-link';
import type { NavigationTarget } from '#/core/navigation/routes';
import { deepMerge } from '#/core/utils/objects';
import { removeEmptyTagsFromString } from '#/core/utils/strings';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useReplaceContentVariables } from './content-variables';
import { htmlBaseStyle, tagsStyles as standardTagsStyles, type TagsStyles } from './html-styles';
import { extractDimensions } from './image-size';
import { Link } from './Link';
import { type HtmlElement, type HtmlNode, isElement, parseHtml } from './parse-html';

const HOME: NavigationTarget = { screen: 'TabStack', params: { screen: 'HomeTab' } };

const BLOCKS_IN_A_FRAME = 20;

type LinkHandler = (event: GestureResponderEvent, link: string) => void;

interface Props {
  html: string | null | undefined;
  /** Laid over the standard styles, property by property. */
  baseStyle?: TextStyle;
  tagsStyles?: TagsStyles;
  /** Takes the place of the app's own handling of links. */
  renderersProps?: { a?: { onPress?: LinkHandler } };
  /** Called before any link is followed, also one that leaves the app. */
  onInternalLinkPress?: LinkHandler;
  /** Every picture's size, whatever the markup says. */
  imageWidth?: number;
  imageHeight?: number;
}

interface Look {
  tags: TagsStyles;
  imageWidth?: number;
  imageHeight?: number;
  onLinkPress: LinkHandler | undefined;
}

/** Shows the operator's markup as native views. Nothing in it runs. */
export function RenderHTML({
  html,
  baseStyle,
  tagsStyles,
  renderersProps,
  onInternalLinkPress,
  imageWidth,
  imageHeight,
}: Props) {
  const replaceVariables = useReplaceContentVariables();
  const nodes = parseHtml(replaceVariables(removeEmptyTagsFromString(html ?? '')));
  const base = splitStyle(deepMerge(htmlBaseStyle, baseStyle));
  const followHere: LinkHandler = (event, link) => {
    onInternalLinkPress?.(event, link);
    followLink(link, { fallback: HOME });
  };
  const look = {
    tags: deepMerge(standardTagsStyles, tagsStyles),
    imageWidth,
    imageHeight,
    onLinkPress: renderersProps ? renderersProps.a?.onPress : followHere,
  };
  return <View style={base.box}>{drawBlocks(nodes, base.text, look)}</View>;
}

/** Texts that follow each other flow together; everything else stands below the one before. */
function drawBlocks(nodes: HtmlNode[], text: TextStyle, look: Look): ReactNode[] {
  const drawn: ReactNode[] = [];
  let flow: HtmlNode[] = [];
  const endFlow = () => {
    if (flow.length) {
      drawn.push(
        <Text key={drawn.length} style={text}>
          {drawInline(flow, look)}
        </Text>,
      );
    }
    flow = [];
  };
  for (const [position, node] of nodes.entries()) {
    if (isElement(node) && node.isBlock) {
      endFlow();
      if (drawn.length >= BLOCKS_IN_A_FRAME) {
        drawn.push(<Rest key="rest" nodes={nodes.slice(position)} text={text} look={look} />);
        return drawn;
      }
      drawn.push(<Fragment key={drawn.length}>{drawBlock(node, text, look)}</Fragment>);
    } else {
      flow.push(node);
    }
  }
  endFlow();
  return drawn;
}

/** The rest of a long page comes in the frames after, so that opening the page does not hold up the screen. */
function Rest({ nodes, text, look }: { nodes: HtmlNode[]; text: TextStyle; look: Look }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsDue(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDue && drawBlocks(nodes, text, look);
}

function drawBlock(element: HtmlElement, inherited: TextStyle, look: Look, marker?: string): ReactNode {
  const { tag, attributes, children } = element;
  if (tag === 'img') return <Picture attributes={attributes} look={look} />;

  const style = { ...look.tags[tag], ...getColor(attributes) };
  if (tag === 'hr') return <View style={style as ViewStyle} />;

  const role = /^h[1-6]$/.test(tag) ? 'header' : undefined;
  if (!marker && !children.some((child) => isElement(child) && child.isBlock)) {
    return (
      <Text accessibilityRole={role} style={[inherited, style]}>
        {drawInline(children, look)}
      </Text>
    );
  }

  const { box, text: own } = splitStyle(style);
  const text = { ...inherited, ...own };
  if (marker) {
    return (
      <View style={[styles.item, box]}>
        <Text style={[text, styles.marker]}>{marker}</Text>
        <View style={styles.itemContent}>{drawBlocks(children, text, look)}</View>
      </View>
    );
  }
  if (tag === 'ul' || tag === 'ol') return <View style={box}>{drawItems(element, text, look)}</View>;

  const { href } = attributes;
  const { onLinkPress } = look;
  if (tag === 'a' && href && onLinkPress) {
    return (
      <Touchable accessibilityRole="link" onPress={(event) => onLinkPress(event, href)} style={box}>
        {drawBlocks(children, text, look)}
      </Touchable>
    );
  }
  return (
    <View accessibilityRole={role} style={box}>
      {drawBlocks(children, text, look)}
    </View>
  );
}

function drawItems({ tag, attributes, children }: HtmlElement, text: TextStyle, look: Look): ReactNode {
  const first = Number(attributes.start) || 1;
  return children.filter(isElement).map((item, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: an item of a text has no other identity.
    <Fragment key={position}>
      {drawBlock(item, text, look, tag === 'ol' ? `${first + position}.` : '•')}
    </Fragment>
  ));
}

const drawInline = (nodes: HtmlNode[], look: Look): ReactNode[] =>
  nodes.map((node, position) => {
    if (!isElement(node)) return node.text;
    const { tag, attributes, children } = node;
    const { href } = attributes;
    const { onLinkPress } = look;
    const style = [look.tags[tag], getColor(attributes)];
    const content = drawInline(children, look);
    const key = `${position}`;
    return tag === 'a' && href && onLinkPress ? (
      <Link key={key} href={href} onPress={(event) => onLinkPress(event, href)} style={style}>
        {content}
      </Link>
    ) : (
      <Text key={key} style={style}>
        {content}
      </Text>
    );
  });

function Picture({ attributes, look }: { attributes: HtmlElement['attributes']; look: Look }) {
  const { src, alt, style = '' } = attributes;
  const { itemWidth, itemHeight } = extractDimensions(style);
  return (
    <ImgIx
      src={src}
      alt={alt}
      width={look.imageWidth || itemWidth}
      height={look.imageHeight || itemHeight}
      containerStyle={styles.picture}
    />
  );
}

/** The only inline style that is honoured. */
function getColor({ style = '' }: HtmlElement['attributes']): TextStyle | undefined {
  const color = style.match(/(?:^|;)\s*color\s*:\s*([^;!]+)/i)?.[1]?.trim();
  return color ? { color } : undefined;
}

/** Unlike in a browser, a view does not hand text styles on to what is in it. */
function splitStyle(style: TextStyle): { text: TextStyle; box: ViewStyle } {
  const entries = Object.entries(style);
  const isOfText = ([name]: [string, unknown]) => /^(color|font|letter|line|text)/.test(name);
  return {
    text: Object.fromEntries(entries.filter(isOfText)),
    box: Object.fromEntries(entries.filter((entry) => !isOfText(entry))),
  };
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  marker: { minWidth: scale(18), paddingRight: scale(6) },
  itemContent: { flex: 1 },
  picture: { maxWidth: '100%' },
});
