export type JsonObject = Record<string, unknown>;

/** A record of which only some members are saved; the others start afresh at each load. */
interface RecordKind {
  create(): object;
  members: readonly string[];
  /** False where the store's readers count on there always being a record. */
  nullable: boolean;
}

/**
 * - `plain`: a boolean, number, text or null.
 * - `whole`: an object, list or time with all that is in it. A time comes back as ISO text.
 * - `wholeWithGaps`: the same, where a null in a list holds a place. Other kinds load without those.
 * - `list`: an array.
 * - `listUnlessInitial`: an array that is left out while it is the initial one. For lists that start
 *   with packaged pictures, whose numbers and addresses mean nothing to the next build.
 */
export type SavedKind =
  'plain' | 'whole' | 'wholeWithGaps' | 'list' | 'listUnlessInitial' | RecordKind;

export function savedRecord<Shape extends object>(
  create: () => Shape,
  members: (keyof Shape & string)[],
  { nullable = false } = {},
): RecordKind {
  return { create, members, nullable };
}

export function isJsonObject(value: unknown): value is JsonObject {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** What the document holds for a field. */
export function toStored(kind: SavedKind, initial: unknown, value: unknown): unknown {
  if (kind === 'listUnlessInitial' && value === initial) return undefined;
  if (typeof kind === 'string' || !isJsonObject(value)) return value;
  return Object.fromEntries(kind.members.map((member) => [member, value[member]]));
}

/**
 * The value that a field takes from the document in place of its current one, or undefined when the
 * stored value is of the wrong kind: a damaged document would otherwise break its readers again at
 * every start.
 */
export function fromStored(
  kind: SavedKind,
  initial: unknown,
  stored: unknown,
  current: unknown,
): unknown {
  if (typeof kind !== 'string') return restoreRecord(kind, stored, current);
  const fits =
    (kind === 'whole' || kind === 'wholeWithGaps') && initial === null
      ? typeof stored === 'object' || typeof stored === 'string'
      : isSameKind(initial, stored);
  if (!fits) return undefined;
  if (kind !== 'wholeWithGaps') dropNullItems(stored);
  return stored;
}

/** At every depth, and in place: the document was only just parsed, and the start waits for it. */
function dropNullItems(value: unknown): void {
  if (typeof value !== 'object' || value === null) return;
  while (Array.isArray(value) && value.includes(null)) value.splice(value.indexOf(null), 1);
  for (const member of Object.values(value)) dropNullItems(member);
}

function restoreRecord(
  kind: RecordKind,
  stored: unknown,
  current: unknown,
): object | null | undefined {
  if (stored === null && kind.nullable) return null;
  if (!isJsonObject(stored)) return undefined;

  dropNullItems(stored);
  const record = { ...kind.create(), ...(current as JsonObject | null) };
  for (const member of kind.members) {
    if (isSameKind(record[member], stored[member])) record[member] = stored[member];
  }
  return record;
}

function isSameKind(initial: unknown, stored: unknown): boolean {
  if (Array.isArray(initial)) return Array.isArray(stored);
  if (isJsonObject(initial)) return isJsonObject(stored);
  if (stored === null) return true;
  if (initial === null) return stored !== undefined && typeof stored !== 'object';
  return typeof stored === typeof initial;
}
