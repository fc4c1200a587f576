/**
 * One stretch of text under the same open elements. The parser walks through tags and texts in
 * order, keeps the open elements in `tags` and copies that list on each change, so runs already
 * made keep theirs.
 */
export interface TextRun {
  text: string;
  /** The elements around it, outermost first. */
  tags: string[];
}

const TAG_OR_TEXT = /<(\/?)([a-z][a-z\d]*)[^<>]*>|<?[^<]+|</gi;
const PARAGRAPHS = ['p', 'div'];
const ENTITIES: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
  '&nbsp;': '\u00a0',
};

/** Reads text with a little markup: nested elements without their attributes, and line breaks. */
export function parseRichText(html: string): TextRun[] {
  const runs: TextRun[] = [];
  let tags: string[] = [];
  let isParagraphDue = false;

  const add = (text: string) => {
    // Blank text between paragraphs is dropped, and the line break stays due for the next real
    // text.
    if (isParagraphDue && !text.trim()) return;
    runs.push({ text: isParagraphDue && runs.length ? `\n${text}` : text, tags });
    isParagraphDue = false;
  };

  for (const [token, closes, name] of html.matchAll(TAG_OR_TEXT)) {
    const tag = name?.toLowerCase();
    // Entities are replaced in one pass, so `&amp;lt;` becomes `&lt;` and not `<`.
    if (!tag) add(token.replace(/&#?\w+;/g, (entity) => ENTITIES[entity] ?? entity));
    else if (tag === 'br') add('\n');
    else if (!closes) tags = [...tags, tag];
    else if (tags.includes(tag)) tags = tags.slice(0, tags.lastIndexOf(tag));
    if (tag && PARAGRAPHS.includes(tag)) isParagraphDue = true;
  }
  return runs;
}
