import { callSafely, logFailure } from './failures';
import { type RequestOptions, requestText } from './requestText';

/** The response when its status isn't 200, else the error of the transport or of parsing. */
export type RestFailure = Response | Error;

export type QueryParameters = Record<string, string | number | boolean | null | undefined>;

type RestOptions = Pick<RequestOptions, 'credentials' | 'timeLimitMs'>;

export const JSON_HEADERS = {
  Accept: 'application/json',
  'Content-Type': 'application/json',
  'X-REQUESTED_WITH': 'XMLHttpRequest',
};

const fetchText = (address: string, options: Omit<RequestOptions, 'headers'>) =>
  requestText(address, { headers: JSON_HEADERS, ...options });

function deliver<Body>(
  load: () => Promise<Body>,
  onSuccess?: (body: Body) => void,
  onFailure?: (failure: RestFailure) => void,
) {
  load().then(
    (body) => callSafely(() => onSuccess?.(body)),
    (failure: RestFailure) => {
      logFailure(failure);
      callSafely(() => onFailure?.(failure));
    },
  );
}

const HOUR_MS = 60 * 60 * 1000;

/** A document that names no expiry would stay in an iPhone's cache for days, this way for an hour. */
const renewedHourly = (address: string) =>
  address.includes('?') ? address : `${address}?hour=${Math.floor(Date.now() / HOUR_MS)}`;

/**
 * Parameters are appended as they are: an address that takes some ends in "?", and the caller
 * encodes any value that needs it.
 */
export function GET<Body = unknown>(
  address: string,
  parameters?: QueryParameters,
  onSuccess?: (body: Body) => void,
  onFailure?: (failure: RestFailure) => void,
  options?: RestOptions,
): void {
  const load = async (): Promise<Body> => {
    const pairs = Object.entries(parameters ?? {}).map(([name, value]) => `${name}=${value}&`);
    const whole = renewedHourly(address + pairs.join(''));
    return JSON.parse(await fetchText(whole, { method: 'GET', ...options }));
  };
  deliver(load, onSuccess, onFailure);
}

/** An empty answer is a success, handed over as `{}`. */
export function POST<Body = unknown>(
  address: string,
  body: object,
  onSuccess?: (body: Body) => void,
  onFailure?: (failure: RestFailure) => void,
  options?: RestOptions,
): void {
  const load = async (): Promise<Body> => {
    const text = await fetchText(address, {
      method: 'POST',
      body: JSON.stringify(body),
      ...options,
    });
    return JSON.parse(text || '{}');
  };
  deliver(load, onSuccess, onFailure);
}
