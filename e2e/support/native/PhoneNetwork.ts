import http from 'node:http';
import type { LoggedRequest, SeedAnswer, SeedFlags } from '@/service/types';
import { SESSION_COOKIE } from '@/stores/customer/CookieRecord';

/** A phone's line to the local service, which plays every host. The preset's `fetch` has none. */
export class PhoneNetwork {
  private session: string | null = null;
  private readonly underWay = new Set<Promise<unknown>>();
  private requestsRead = 0;

  constructor(readonly origin: string) {}

  readonly fetch = (address: RequestInfo | URL, { method, headers, body }: RequestInit = {}) => {
    const { pathname, search } = new URL(String(address), this.origin);
    const cookie = this.session ? `${SESSION_COOKIE}=${this.session}` : '';
    const options = { method, headers: { ...Object.fromEntries(new Headers(headers)), cookie } };

    const answer = new Promise<Response>((resolve, reject) => {
      const request = http.request(this.origin + pathname + search, options, (response) => {
        const chunks: Buffer[] = [];
        response.on('data', (chunk) => chunks.push(chunk));
        response.on('error', reject);
        response.on('end', () =>
          resolve(
            new Response(Buffer.concat(chunks).toString() || null, {
              status: response.statusCode,
              headers: { 'content-type': response.headers['content-type'] ?? '' },
            }),
          ),
        );
      });
      request.on('error', reject).end(body);
    }).finally(() => this.underWay.delete(answer));
    this.underWay.add(answer);
    return answer;
  };

  get cookies() {
    const { session: value } = this;
    return Object.fromEntries(value ? [[SESSION_COOKIE, { name: SESSION_COOKIE, value }]] : []);
  }

  /** Waits for the requests under way, and tells how many there were. */
  async answers() {
    return (await Promise.allSettled(this.underWay)).length;
  }

  /** Starts the service afresh, and answers the id of the customer whose session this now is. */
  async seed(flags: SeedFlags) {
    const { customerId, session } = await this.steer<SeedAnswer>('seed', flags);
    this.session = session;
    this.requestsRead = 0;
    return customerId;
  }

  /** The documents that the service has refused since the last call. */
  async takeRefusals() {
    const fresh = (await this.steer<LoggedRequest[]>('requests')).slice(this.requestsRead);
    this.requestsRead += fresh.length;
    return fresh.flatMap(({ fields, errors = [] }) =>
      errors.map(({ message }) => `The service refused ${fields.join(', ')}: ${message}`),
    );
  }

  private async steer<Answer>(what: string, data?: object): Promise<Answer> {
    const response = await this.fetch(
      `/_service/${what}`,
      data && {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(data),
      },
    );
    if (!response.ok) throw new Error(`/_service/${what}: ${await response.text()}`);
    return response.json();
  }
}
