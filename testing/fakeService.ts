type Data = Record<string, unknown>;

interface Request extends RequestInit {
  address: string;
  /** A GraphQL request's name; its first field where it has none. */
  operation?: string;
  variables: Data;
  /** Each of these resolves once the app has dealt with the outcome. */
  answer(body: string | object, status?: number): Promise<void>;
  fail(error?: unknown): Promise<void>;
}

// The real one, whatever timers a test fakes later.
const { setImmediate } = globalThis;

/** Lets pending promises run. */
export const settle = () => new Promise<void>((resolve) => setImmediate(resolve));

/** Lets this much fake time pass, and every promise settle. */
export async function pass(ms = 0) {
  await settle();
  await jest.advanceTimersByTimeAsync(ms);
  await settle();
}

function readOperation(body: unknown) {
  if (typeof body !== 'string' || !body.includes('"query"')) return { variables: {} };
  const { operationName, query, variables } = JSON.parse(body);
  return { operation: operationName ?? query.match(/\w+/)[0], variables };
}

/**
 * Takes the place of `fetch`, and so of the service. A request waits until the test answers or fails
 * it, unless `answers` holds something for its operation.
 */
export function fakeService() {
  const requests: Request[] = [];
  /** Data for every request of an operation, from now on. An error fails them. */
  const answers: Record<string, object | Error> = {};

  globalThis.fetch = (address, options) =>
    new Promise((resolve, reject) => {
      options?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      const request: Request = {
        ...options,
        ...readOperation(options?.body),
        address: String(address),
        answer(body, status = 200) {
          const text = typeof body === 'string' ? body : JSON.stringify(body);
          resolve(new Response(text, { status }));
          return settle();
        },
        fail(error = new Error('offline')) {
          reject(error);
          return settle();
        },
      };
      requests.push(request);
      const data = answers[request.operation ?? ''];
      if (data instanceof Error) request.fail(data);
      else if (data) request.answer({ data });
    });

  /** By its operation, or by its place in the order of sending; the latest of these. */
  async function request(which: string | number = -1) {
    await settle();
    const found = typeof which === 'number' ? requests.at(which) : sent(which).at(-1);
    if (!found) throw new Error(`No request ${which}`);
    return found;
  }

  const sent = (operation: string) => requests.filter((each) => each.operation === operation);

  return {
    requests,
    answers,
    request,
    sent,
    answer: async (operation: string, data: object) => (await request(operation)).answer({ data }),
    fail: async (operation: string) => (await request(operation)).fail(),
  };
}
