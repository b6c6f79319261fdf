/** A translated text in three pieces, of which the middle one is its link. Without a link all of it is the beginning. */
export function extractTextFromHtml(text: string, opening: string, closing: string) {
  const [textBeginning = '', linked = ''] = text.split(opening);
  const [textMiddle = '', textEnd = ''] = linked.split(closing);
  return { textBeginning, textMiddle, textEnd };
}
