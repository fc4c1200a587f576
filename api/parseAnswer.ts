/**
 * Lists in which an entry's place means something, so that a null holds it: each of the mall's
 * promises has its own icon, and a collection stands where the index of the same place says. The
 * schema lets no other list hold nulls.
 */
export const PLACED_LISTS = new Set([
  'CopywritingMall.feature',
  'Indexes.browse_collection_indexes',
  'ProductHybrid.browse_collections',
]);

/** How a null in a list begins, the last two where an answer is indented. Others follow a colon. */
const SIGNS = ['[null', ',null', ' null', '\tnull'];

const gaps = new WeakMap<readonly unknown[], number>();

/** How long the service has sent a list of an answer: a page that had a null isn't a short one. */
export const sentLength = (list: readonly unknown[]) => list.length + (gaps.get(list) ?? 0);

/**
 * The service leaves a null where it has lost a record, and a single one would close the screen that
 * draws the list. So no list keeps any. Hardly an answer has one, and looking for it in the text costs
 * a phone far less than a walk through the records.
 */
export function parseAnswer(text: string) {
  const answer = JSON.parse(text);
  if (SIGNS.some((sign) => text.includes(sign))) dropGaps(answer);
  return answer;
}

function dropGaps(record: Record<string, unknown>): void {
  for (const [field, value] of Object.entries(record)) {
    if (Array.isArray(value)) {
      const isPlaced = PLACED_LISTS.has(`${record.__typename}.${field}`);
      const list = isPlaced ? value : value.filter((entry) => entry !== null);
      gaps.set(list, value.length - list.length);
      record[field] = list;
      for (const entry of list) if (isRecord(entry)) dropGaps(entry);
    } else if (isRecord(value)) {
      dropGaps(value);
    }
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
