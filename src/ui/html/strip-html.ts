import { normalizeString } from '#/core/utils/strings';
import { type HtmlNode, isElement, parseHtml } from './parse-html';

/** The text alone, on one line: for places that show no markup. */
export const stripHtml = (html: string | undefined): string =>
  html ? normalizeString(textOf(parseHtml(html))).trim() : '';

const textOf = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (!isElement(node)) return node.text;
      return node.isBlock ? `\n${textOf(node.children)}\n` : textOf(node.children);
    })
    .join('');
