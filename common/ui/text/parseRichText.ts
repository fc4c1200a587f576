interface TextRun {
  text: string;
  /** The elements around it, outermost first. */
  tags: string[];
}

const TAG_OR_TEXT = /<(\/?)([a-z][a-z\d]*)[^<>]*>|<?[^<]+|</gi;
const PARAGRAPHS = ['p', 'div', 'li', 'h1', 'h2', 'h3', 'h4'];
/** Elements whose content is no text. */
const UNSHOWN = /<(script|style)\b[\s\S]*?<\/\1\s*>|<!--[\s\S]*?-->/gi;
const ENTITIES: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&ldquo;': '“',
  '&rdquo;': '”',
  '&hellip;': '…',
  '&mdash;': '—',
  '&middot;': '·',
  '&nbsp;': '\u00a0',
};

const LAST_CODE_POINT = 0x10ffff;

/** One that it doesn't know stays as it is. */
function readEntity(entity: string) {
  const code = entity.startsWith('&#') ? Number(`0${entity.slice(2, -1)}`) : 0;
  return code && code <= LAST_CODE_POINT
    ? String.fromCodePoint(code)
    : (ENTITIES[entity] ?? entity);
}

/** Reads text with a little markup: nested elements without their attributes, and line breaks. */
export function parseRichText(html: string): TextRun[] {
  const runs: TextRun[] = [];
  let tags: string[] = [];
  let isParagraphDue = false;

  const add = (text: string) => {
    if (isParagraphDue && !text.trim()) return;
    runs.push({ text: isParagraphDue && runs.length ? `\n${text}` : text, tags });
    isParagraphDue = false;
  };

  for (const [token, closes, name] of html.replace(UNSHOWN, '').matchAll(TAG_OR_TEXT)) {
    const tag = name?.toLowerCase();
    if (!tag) add(token.replace(/&#?\w+;/g, readEntity));
    else if (tag === 'br') add('\n');
    else if (!closes) tags = [...tags, tag];
    else if (tags.includes(tag)) tags = tags.slice(0, tags.lastIndexOf(tag));
    if (tag && PARAGRAPHS.includes(tag)) isParagraphDue = true;
    if (tag === 'li' && !closes) add('• ');
  }
  return runs;
}
