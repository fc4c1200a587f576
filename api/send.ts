import type { DocumentNode } from 'graphql';
import pick from 'lodash/pick';
import { settings } from '@/platform/settings';
import { connectedStores } from './connectGateway';
import { NETWORK_MESSAGE } from './failures';
import { parseAnswer } from './parseAnswer';
import { printDocument } from './printDocument';
import { isTimeout, requestText } from './requestText';

const HEADERS = {
  accept: 'application/graphql-response+json,application/json;q=0.9',
  'content-type': 'application/json',
};
const MARKET_MARKER = '#MARKET';
const QUERY_LIMIT_MS = 60_000;

interface Answer {
  data?: Record<string, unknown> | null;
  errors?: { message?: string }[];
}

/** What has to be known of a document's text to send it. */
interface Outline {
  text: string;
  operationName?: string;
  variables: string[];
  isMutation: boolean;
}

const outlines = new WeakMap<DocumentNode, Outline>();

export const isForMarket = (document: DocumentNode) =>
  !!document.loc?.source.body.includes(MARKET_MARKER);

function outline(document: DocumentNode): Outline {
  const known = outlines.get(document);
  if (known) return known;
  const text = printDocument(document.loc?.source.body ?? '');
  const [, kind, operationName] = /^(\w*) *(\w+)?/.exec(text) ?? [];
  const variables = text.match(/\$\w+/g)?.map((name) => name.slice(1)) ?? [];
  const made = { text, operationName, variables, isMutation: kind === 'mutation' };
  outlines.set(document, made);
  return made;
}

/**
 * Sends a document, and resolves with its data. Whatever fails has one sentence for her: the service's
 * first, else one of ours. A query without an answer ends after a minute, sooner than Android would
 * end it. A mutation waits on, on Android for two silent minutes, because the service may still carry it
 * out, and calling it failed would invite a second order or payment.
 */
export async function send(document: DocumentNode, variables: object): Promise<Answer['data']> {
  const { text, operationName, variables: used, isMutation } = outline(document);
  const isMarket = isForMarket(document);
  const version = !isMarket && connectedStores()?.appStore.currentVersion;
  let answer: Answer;
  try {
    answer = parseAnswer(
      await requestText(`${settings.webOrigin}${isMarket ? '/market' : ''}/api/query`, {
        method: 'POST',
        headers: version ? { ...HEADERS, 'mv-version': version } : HEADERS,
        body: JSON.stringify({ operationName, variables: pick(variables, used), query: text }),
        timeLimitMs: isMutation ? undefined : QUERY_LIMIT_MS,
      }),
    );
  } catch (cause) {
    throw isTimeout(cause) ? cause : new Error(NETWORK_MESSAGE, { cause });
  }
  if (answer?.errors?.length) throw new Error(answer.errors[0]?.message ?? '');
  if (!answer?.data) throw new Error(NETWORK_MESSAGE);
  return answer.data;
}
