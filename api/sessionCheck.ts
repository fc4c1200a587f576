import { connectedStores } from './connectGateway';
import { graphql } from './graphql';
import { loadClients } from './loadClients';

const WHO = graphql('query who { me { id } }');

/** The service has these for every customer, or a question about them is worth another. */
const HERS = [
  'me',
  'orders',
  'totes',
  'mall_cart',
  'preview_mall_order',
  'salesman',
  'customer_benefit_centers',
];

let check: Promise<boolean> | undefined;

/**
 * The service says that her session has ended only by leaving out what is hers. Such an answer is
 * told from a customer who has none by asking who she is, once for all answers that come together.
 */
export async function hasSessionEnded(
  answer: Record<string, unknown> | null | undefined,
  fields = HERS,
): Promise<boolean> {
  const isKnown = !connectedStores()?.currentCustomerStore.id || !!answer?.me;
  if (isKnown || !answer || !fields.some((field) => answer[field] === null)) return false;

  check ??= loadClients()
    .then(({ send }) => send(WHO, {}))
    .then((data) => data?.me === null)
    // Offline, nobody knows.
    .catch(() => false)
    .finally(() => {
      check = undefined;
    });
  return check;
}
