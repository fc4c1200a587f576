let now = 0;
const leftAt = new WeakMap<object, number>();
const changedAt = new WeakMap<object, number>();

/** The record, the records that it holds, and so on, down to this depth. */
function recordsOf(record: unknown, depth: number): object[] {
  if (typeof record !== 'object' || !record) return [];
  const held = depth > 0 ? Object.values(record) : [];
  return [record, ...held.flatMap((each) => recordsOf(each, depth - 1))];
}

/** Numbers requests and changes in their order, so that a late answer can be told from a new one. */
export const answerAge = {
  next: () => ++now,

  /** Notes when the request for an answer left, on the answer, its records and theirs. */
  note(answer: unknown, left: number): void {
    for (const record of recordsOf(answer, 2)) leftAt.set(record, left);
  },

  /** The same for a mutation, whose records lie a level deeper, in its payload. */
  noteChange(answer: object, left: number): void {
    for (const record of recordsOf(answer, 3)) changedAt.set(record, left);
  },

  /** Undefined for a record that no query has brought, such as a mutation's. */
  of: (record: object) => leftAt.get(record),

  /** Undefined for a record that no mutation has brought. */
  ofChange: (record: object) => changedAt.get(record),
};
