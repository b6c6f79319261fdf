import { type HtmlNode, isElement, parseHtml } from './parse-html';

/** The tree in short: blocks in brackets, inline elements in angles. */
const outline = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (!isElement(node)) return node.text;
      const inside = node.children.length ? `${node.tag} ${outline(node.children)}` : node.tag;
      return node.isBlock ? `[${inside}]` : `<${inside}>`;
    })
    .join('');

test.each([
  [
    'white space as a browser shows it',
    '<p>\n  One\n <b> two </b> three </p>\n<p>4</p>',
    '[p One <b two >three][p 4]',
  ],
  ['a hard space stays', '<p>10&nbsp;%</p>', '[p 10\u00a0%]'],
  ['a break at the end of a block adds no line', '<p>One<br>two<br></p>', '[p One\ntwo]'],
  ['a break between blocks is a line', '<p>1</p><br><p>2</p>', '[p 1]\u00a0[p 2]'],
  ['paragraphs and items close each other', '<p>1<p>2<ul><li>a<li>b</ul>', '[p 1][p 2][ul [li a][li b]]'],
  ['what holds a block is one', '<a href="/x">See <img src="y"></a>', '[a See[img]]'],
  ['what is empty is left out', 'a<p><b></b></p><i></i>b<td></td>', 'ab[td]'],
  ['programs and embedded pages', '<script>x()</script>1<style>p{}</style><iframe><p>x</p></iframe>2', '12'],
  ['unclosed and stray tags', '</div>1<b>2</i><a href="3 < 4 <', '1<b 2>'],
  ['nothing', '', ''],
])('%s', (_, html, expected) => {
  expect(outline(parseHtml(html))).toBe(expected);
});

test('markup that never closes stays shallow and keeps its text', () => {
  const text = outline(parseHtml('<b>x'.repeat(20_000)));
  expect(text.match(/x/g)).toHaveLength(20_000);
  expect(text.match(/</g)?.length).toBeLessThan(100);
});
