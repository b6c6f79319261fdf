import { Parser } from 'htmlparser2';

export interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
  /** Stands on lines of its own, or holds something that does. */
  isBlock: boolean;
}

export interface HtmlText {
  text: string;
}

export type HtmlNode = HtmlElement | HtmlText;

export const isElement = (node: HtmlNode): node is HtmlElement => 'tag' in node;

const words = (text: string) => new Set(text.split(' '));

const BLOCKS = words(
  'address article aside blockquote body center dd details div dl dt fieldset figcaption figure footer form ' +
    'h1 h2 h3 h4 h5 h6 header hr html img legend li main nav ol p pre section summary table tbody td tfoot th ' +
    'thead tr ul',
);
/** What is not text to read: programs, styles, embedded pages, controls. */
const HIDDEN = words(
  'applet audio button canvas embed frame frameset head iframe input link math meta noscript object script ' +
    'select style svg template textarea title video',
);
const DRAWN_WHEN_EMPTY = words('hr img td th');

/** More levels than any page has; an element that is never closed must not nest the rest of the page forever. */
const DEEPEST = 50;

/** Reads what can be shown of any markup, however broken, with white space as a browser would show it. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', attributes: {}, children: [], isBlock: true };
  const open = [root];
  const current = () => open.at(-1) ?? root;
  let hidden = 0;
  /** The texts of the line that is being written. */
  let line: HtmlText[] = [];

  const write = (text: string) => {
    const node = { text };
    current().children.push(node);
    line.push(node);
  };

  const endLine = () => {
    const last = line.at(-1);
    // A break that ends a block adds no line to it; one between two blocks is a line of its own.
    if (last?.text === '\n') last.text = line.length > 1 ? '' : '\u00a0';
    else if (last) last.text = last.text.replace(/ $/, '');
    line = [];
  };

  const parser = new Parser({
    onopentag(tag, attributes) {
      if (hidden || HIDDEN.has(tag)) {
        hidden++;
      } else if (tag === 'br') {
        write('\n');
        open.push(current());
      } else if (open.length > DEEPEST) {
        open.push(current());
      } else {
        const element = { tag, attributes, children: [], isBlock: BLOCKS.has(tag) };
        if (element.isBlock) {
          endLine();
          for (const around of open) around.isBlock = true;
        }
        current().children.push(element);
        open.push(element);
      }
    },

    ontext(data) {
      if (hidden) return;
      const before = line.at(-1)?.text ?? ' ';
      const text = data.replace(/[ \t\r\n\f]+/g, ' ');
      const rest = /[ \n]$/.test(before) ? text.replace(/^ /, '') : text;
      if (rest) write(rest);
    },

    onclosetag() {
      if (hidden) {
        hidden--;
        return;
      }
      const element = open.pop();
      const parent = current();
      if (!element || element === parent) return;
      if (BLOCKS.has(element.tag)) endLine();
      if (!element.children.length && !DRAWN_WHEN_EMPTY.has(element.tag)) parent.children.pop();
    },
  });
  parser.end(html);
  endLine();
  return root.children;
}
