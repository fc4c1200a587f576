type Request = RequestInit & {
  address: string;
  /** Each of these resolves once the app has dealt with the outcome. */
  answer(body: string | object, status?: number): Promise<void>;
  fail(error: unknown): Promise<void>;
};

/** Lets pending promises run. Needs `setImmediate` to be left out of any fake timers. */
export const settle = () => new Promise<void>((resolve) => setImmediate(resolve));

/** For tests: replaces `fetch` with one whose requests wait until the test answers them. */
export function fakeFetch() {
  const requests: Request[] = [];
  globalThis.fetch = (address, options) =>
    new Promise((resolve, reject) => {
      options?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      requests.push({
        ...options,
        address: String(address),
        answer(body, status = 200) {
          const text = typeof body === 'string' ? body : JSON.stringify(body);
          resolve(new Response(text, { status }));
          return settle();
        },
        fail(error) {
          reject(error);
          return settle();
        },
      });
    });

  return {
    requests,
    /** The request with that place in the order of sending; the latest by default. */
    async request(index = -1) {
      await settle();
      const request = requests.at(index);
      if (!request) throw new Error(`No request at ${index}`);
      return request;
    },
  };
}
