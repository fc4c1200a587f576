interface Payload {
  success?: boolean | null;
  error?: string | null;
  errors?: readonly (string | { message?: string | null } | null)[] | null;
}

/**
 * Why the service refused a mutation, in its own words, which may be empty; undefined when it accepted.
 * A payload says so by `success`, or where it lacks that by naming errors.
 */
export function refusalIn(answer: object): string | undefined {
  for (const payload of Object.values(answer) as (Payload | null)[]) {
    const { success, errors } = payload ?? {};
    if (success ?? !errors?.length) continue;
    const error = payload?.error ?? errors?.[0];
    return (typeof error === 'string' ? error : error?.message) ?? '';
  }
  return undefined;
}
