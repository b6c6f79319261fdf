/** An indented text of any value, for people who read debug output. */
export function prettyPrint(value: unknown): string {
  const ancestors: unknown[] = [];
  return JSON.stringify(
    value,
    function (this: unknown, _key, node: unknown) {
      while (ancestors.length > 0 && ancestors.at(-1) !== this) ancestors.pop();
      if (node instanceof Error) return `${node.name}: ${node.message}`;
      if (typeof node !== 'object' || node === null) {
        return ['string', 'number', 'boolean', 'object'].includes(typeof node) ? node : String(node);
      }
      if (ancestors.includes(node)) return '[Circular]';
      ancestors.push(node);
      return node;
    },
    2,
  );
}
