import type { TadaDocumentNode } from 'gql.tada';
import { Mutate } from '@/api/gateway';
import type { NothingElse } from '@/api/NothingElse';

/** A mutation as one step of a longer service. It rejects with the failure's message. */
export function mutate<Data, Variables extends object, Sent extends NoInfer<Variables>>(
  document: TadaDocumentNode<Data, Variables>,
  variables: Sent & NothingElse<Sent, Variables>,
): Promise<Data> {
  return new Promise((resolve, reject) => {
    Mutate(document, variables, ({ data }) => resolve(data), reject);
  });
}

/** The same as `mutate`, but a refusal rejects too, with the service's words. */
export async function mutateOrFail<
  Data extends object,
  Variables extends object,
  Sent extends NoInfer<Variables>,
>(
  document: TadaDocumentNode<Data, Variables>,
  variables: Sent & NothingElse<Sent, Variables>,
): Promise<Data> {
  const data = await mutate<Data, Variables, Sent>(document, variables);
  const words = refusalIn(data);
  if (words !== undefined) throw words;
  return data;
}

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
