import type { FastifyInstance } from 'fastify';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { signedIn } from '../customers/sessions';

const waitingOf = customerRecords(() => new Set<{ pollsLeft: number; happen(): void }>());

/** A payment or a signature is known to the service only at this poll. */
export const USUAL_POLLS = 2;

/** Makes something happen just before her nth query from now is answered; at 0, at once. */
export function afterPolls(customer: Customer, polls: number, happen: () => void) {
  if (polls > 0) waitingOf(customer).add({ pollsLeft: polls, happen });
  else happen();
}

/** Every GraphQL query of hers is a poll, whatever it asks. Mutations start with a capital. */
export function countPolls(service: FastifyInstance) {
  service.addHook('preHandler', async (request) => {
    const customer = signedIn(request);
    if (!customer || !/^[a-z]/.test(request.logged?.fields[0] ?? '')) return;
    const waiting = waitingOf(customer);
    for (const event of [...waiting]) {
      if (--event.pollsLeft > 0) continue;
      waiting.delete(event);
      event.happen();
    }
  });
}
