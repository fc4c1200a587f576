import { readServiceTime } from '@/platform/clocks';
import { heard } from './whenQuiet';

/** The date of a slower answer is too old to set the clock by: the phone may have slept meanwhile. */
const PROMPT_MS = 20_000;
const TIMEOUT_MESSAGE = '请求超时，请稍后重试';

export interface RequestOptions {
  method?: 'GET' | 'POST';
  headers: Record<string, string>;
  body?: string;
  /** "omit" keeps the cookies from a host that isn't the service's. */
  credentials?: 'include' | 'omit';
  /** After this long the request is aborted and fails. There is no limit without it. */
  timeLimitMs?: number;
}

/** The one road out of the app. It throws the response where its status isn't 200, else an error. */
export const requestText = (address: string, options: RequestOptions) =>
  heard(request(address, options));

async function request(
  address: string,
  { timeLimitMs, ...options }: RequestOptions,
): Promise<string> {
  const controller = new AbortController();
  const timer = timeLimitMs ? setTimeout(() => controller.abort(), timeLimitMs) : undefined;
  const askedAt = Date.now();
  try {
    const response = await fetch(address, {
      credentials: 'include',
      ...options,
      signal: controller.signal,
    });
    // A document's answer may come from a cache.
    const isFresh = options.method === 'POST' && Date.now() - askedAt < PROMPT_MS;
    if (isFresh) readServiceTime(response.headers.get('date'));
    if (response.status !== 200) throw response;
    return await response.text();
  } catch (failure) {
    throw controller.signal.aborted ? new Error(TIMEOUT_MESSAGE) : failure;
  } finally {
    clearTimeout(timer);
  }
}

export const isTimeout = (failure: unknown): failure is Error =>
  failure instanceof Error && failure.message === TIMEOUT_MESSAGE;
