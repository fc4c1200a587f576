import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import { rootStores } from '@/stores';
import type { Redemption } from './redemption';

/** What a code can add to: her promo codes and her time as a member. */
async function askHoldings() {
  const { QUERY_ME_VALID_PROMOCODES, QUERY_BILLING_DATE } = SERVICE_TYPES.me;
  const [{ me }, { me: member }] = await Promise.all([
    ask(QUERY_ME_VALID_PROMOCODES, { type: 'All' }),
    ask(QUERY_BILLING_DATE, {}),
  ]);
  if (!me || !member) throw NETWORK_MESSAGE;
  return { codes: me.valid_promo_codes ?? [], lastDay: member.subscription?.billing_date };
}

type Holdings = Awaited<ReturnType<typeof askHoldings>>;

/** As of the first try with a code of which nobody knows what became. */
const inDoubt = new Map<string, Holdings>();

/**
 * One try with an exchange code, which works only once. Where its answer gets lost, what she has
 * gained since tells that it was redeemed.
 */
export class Redeeming {
  /** What became of it, once that is known without an answer. */
  found?: Redemption;
  private before?: Holdings;
  private readonly key: string;

  constructor(private readonly code: string) {
    this.key = `${rootStores.currentCustomerStore.id} ${code}`;
  }

  async send() {
    this.before = inDoubt.get(this.key) ?? (await askHoldings());
    inDoubt.set(this.key, this.before);
    return mutate(SERVICE_TYPES.redeem.MUTATION_REDEEM_YOUZAN_CODE, {
      input: { code: this.code, payment_method_id: -1, raise_redeem_error: false },
    });
  }

  isDone = async () => {
    if (!this.before) return false;
    const { codes, lastDay } = this.before;
    const now = await askHoldings();
    const promo_code = now.codes.find(({ code }) => !codes.some((held) => held.code === code));
    if (promo_code) this.found = { success: true, promo_code };
    else if (now.lastDay !== lastDay) this.found = { success: true, exchange_name: '会员卡' };
    return !!this.found;
  };

  /** The service has told what became of it. */
  settle() {
    inDoubt.delete(this.key);
  }
}
