const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

let now = 0;
const leftAt = new WeakMap<object, number>();
const changedAt = new WeakMap<object, number>();

/** Numbers requests and changes in their order, so that a late answer can be told from a new one. */
export const answerAge = {
  next: () => ++now,

  /** Notes when the request for an answer left, on its records and lists, and on what these hold. */
  note(answer: unknown, left: number): void {
    for (const record of Object.values(answer ?? {}).filter(isRecord)) {
      leftAt.set(record, left);
      for (const member of Object.values(record).filter(isRecord)) leftAt.set(member, left);
    }
  },

  /** The same for a mutation, on the records of its payload. */
  noteChange(answer: object, left: number): void {
    for (const record of Object.values(answer).flatMap(Object.values)) {
      if (typeof record === 'object' && record) changedAt.set(record, left);
    }
  },

  /** Undefined for a record that no query has brought, such as a mutation's. */
  of: (record: object) => leftAt.get(record),

  /** Undefined for a record that no mutation has brought. */
  ofChange: (record: object) => changedAt.get(record),
};
