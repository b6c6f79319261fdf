import { RenderHTML } from '#/ui/html/RenderHTML';
import { scale } from '#/ui/theme/sizes';

/** What a step is about, in the operator's markup. */
export const Introduction = ({ html }: { html: string }) => (
  <RenderHTML html={html} tagsStyles={tagsStyles} />
);

const text = { fontSize: scale(15), lineHeight: scale(22) };
const tagsStyles = { p: { ...text, marginBottom: 0 }, li: text };
