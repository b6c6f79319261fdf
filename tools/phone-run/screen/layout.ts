import type { Node, Yoga } from 'yoga-layout/load';
import type { Box, View } from './view';

/** Sizes that a style gives as they stand. */
const SIZES = [
  'Flex',
  'FlexGrow',
  'FlexShrink',
  'FlexBasis',
  'Width',
  'Height',
  'MinWidth',
  'MinHeight',
  'MaxWidth',
  'MaxHeight',
] as const;

/** Styles whose words are the layout engine's own. */
const WORDS = {
  flexDirection: ['FlexDirection', 'FLEX_DIRECTION'],
  flexWrap: ['FlexWrap', 'WRAP'],
  alignItems: ['AlignItems', 'ALIGN'],
  alignSelf: ['AlignSelf', 'ALIGN'],
  alignContent: ['AlignContent', 'ALIGN'],
  justifyContent: ['JustifyContent', 'JUSTIFY'],
  position: ['PositionType', 'POSITION_TYPE'],
  display: ['Display', 'DISPLAY'],
} as const;

const EDGES = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical', ''];
const GUTTERS = ['columnGap', 'rowGap', 'gap'];

/** Views that the phone itself stretches over whatever holds them. */
const FILLS_ITS_HOLDER = /^(?:RNSScreen|RNSModalScreen|RCTModalHostView)$/;

/** The system's own header above a screen. */
const HEADER = 56;

/** The phone draws it itself, in its own size. */
const SWITCH = { width: 47, height: 27 };

/** A letter's mean width, as a share of the font's size. No fonts are at hand here. */
const LETTER = 0.52;
const LINE = 1.3;

const lowerFirst = (name: string) => name.charAt(0).toLowerCase() + name.slice(1);
/** Percentages pass as they are; what is left alone is automatic. */
const isLength = (value: unknown): value is number =>
  typeof value === 'number' || (typeof value === 'string' && /^-?[\d.]+%$/.test(value));

/** Lays out all views as the phone does, and tells each its place on the screen. */
export function layOut(yoga: Yoga, views: View[], screen: { width: number; height: number }): void {
  const root = yoga.Node.create();
  root.setWidth(screen.width);
  root.setHeight(screen.height);
  const nodes = new Map<View, Node>();
  views.forEach((view, index) => {
    root.insertChild(nodeOf(yoga, view, nodes), index);
  });
  root.calculateLayout(screen.width, screen.height, yoga.DIRECTION_LTR);
  for (const view of views) place(view, { x: 0, y: 0, ...screen }, nodes);
  root.freeRecursive();
}

function place(view: View, holder: Box, nodes: Map<View, Node>): void {
  const layout = nodes.get(view)?.getComputedLayout();
  if (!layout) return;
  const { left, top, width, height } = layout;
  const { x, y } = shiftOf(view.props.transform);
  const box = { x: holder.x + left + x, y: holder.y + top + y, width, height };
  Object.assign(view.identity, { box, frame: { x: left, y: top, width, height } });
  for (const child of view.children) place(child, box, nodes);
}

/** How far a view is drawn from where it was laid out. */
function shiftOf(transform: unknown): { x: number; y: number } {
  const steps: { translateX?: number; translateY?: number }[] = Array.isArray(transform) ? transform : [];
  const sum = (name: 'translateX' | 'translateY') =>
    steps.reduce((total, { [name]: by }) => total + (typeof by === 'number' ? by : 0), 0);
  return { x: sum('translateX'), y: sum('translateY') };
}

function nodeOf(yoga: Yoga, view: View, nodes: Map<View, Node>): Node {
  const node = yoga.Node.create();
  nodes.set(view, node);
  const { props, name } = view;
  applyStyle(yoga, node, props);
  if (name.endsWith('ScrollView')) node.setOverflow(yoga.OVERFLOW_SCROLL);
  if (FILLS_ITS_HOLDER.test(name)) {
    node.setPositionType(yoga.POSITION_TYPE_ABSOLUTE);
    for (const edge of [yoga.EDGE_LEFT, yoga.EDGE_TOP]) node.setPosition(edge, 0);
    node.setWidth('100%');
    node.setHeight('100%');
  }
  const header =
    name === 'RNSScreen' && view.children.find((child) => child.name === 'RNSScreenStackHeaderConfig');
  if (header && !header.props.hidden && !header.props.translucent) node.setPadding(yoga.EDGE_TOP, HEADER);
  if (name === 'AndroidSwitch') node.setMeasureFunc(() => SWITCH);
  else if (name === 'RCTText')
    node.setMeasureFunc((width, mode) => measureText(view, mode ? width : undefined));
  else if (name === 'AndroidTextInput') {
    const height = (props.fontSize ?? 14) * LINE;
    node.setMeasureFunc((width, mode) => ({ width: mode ? width : 0, height }));
  } else {
    view.children.forEach((child, index) => {
      node.insertChild(nodeOf(yoga, child, nodes), index);
    });
  }
  return node;
}

function applyStyle(yoga: Yoga, node: Node, style: View['props']): void {
  for (const size of SIZES) {
    const value = style[lowerFirst(size)];
    if (isLength(value)) node[`set${size}`](value);
  }
  for (const [style_, [property, group]] of Object.entries(WORDS)) {
    const word = style[style_];
    const value = word && yoga[`${group}_${word.toUpperCase().replaceAll('-', '_')}` as 'ALIGN_AUTO'];
    if (value !== undefined) node[`set${property}`](value as never);
  }
  EDGES.forEach((edge, index) => {
    const [margin, padding, border] = [
      style[`margin${edge}`],
      style[`padding${edge}`],
      style[`border${edge}Width`],
    ];
    const position = edge ? style[edge.toLowerCase()] : style.inset;
    if (margin === 'auto') node.setMarginAuto(index);
    if (isLength(margin)) node.setMargin(index, margin);
    if (isLength(padding)) node.setPadding(index, padding);
    if (isLength(position)) node.setPosition(index, position);
    if (typeof border === 'number') node.setBorder(index, border);
  });
  GUTTERS.forEach((gutter, index) => {
    if (isLength(style[gutter])) node.setGap(index, style[gutter]);
  });
}

function measureText({ text, props }: View, room = Number.POSITIVE_INFINITY) {
  const { fontSize = 14, lineHeight = fontSize * LINE, numberOfLines } = props;
  const full = text.length * fontSize * LETTER;
  const width = Math.min(full, room);
  const lines = Math.max(1, Math.ceil(full / Math.max(width, 1)));
  return { width, height: lineHeight * Math.min(lines, numberOfLines || lines) };
}
