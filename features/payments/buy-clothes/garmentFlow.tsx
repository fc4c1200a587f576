import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { garmentsBought } from '@/common/events/facts';
import { getOrders } from '@/common/loaders/getOrders';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import { isPurchased } from '@/common/totes/toteItems';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { updateBalance } from '../kit/accountQueries';
import type { Flow, Found, PaymentAttempt, Wish } from '../kit/Flow';
import type { findOrder } from '../kit/findOrder';
import { nameGoods } from '../kit/nameGoods';
import { PAYMENT_METHODS } from '../kit/PAYMENT_METHODS';
import {
  getPaymentId,
  getPreferredPaymentId,
  isContractPaymentId,
  parsePaymentId,
} from '../kit/paymentIds';
import { type describeItem, reportPurchase } from './reportPurchase';

interface What {
  itemIds: readonly string[];
  code: Maybe<string>;
  /** Her contract couldn't pay it. */
  isPlain?: boolean;
  report: ReturnType<typeof describeItem>;
}

interface News extends Found {
  tip?: Awaited<ReturnType<typeof findOrder>>['tip'];
}

const ADMIRE_MS = 1000;

const getMethodId = ({ what, type, price }: PaymentAttempt<What>) =>
  getPaymentId(
    type,
    getPreferredPaymentId(),
    what.isPlain ? PAYMENT_METHODS.id.WECHAT_NATIVE_PAYMENT_ID : null,
    price,
  );

/** After a charge that failed: the same by WeChat Pay, which she has agreed to. Null after that. */
export function withoutContract(attempt: PaymentAttempt): Wish<What> | null {
  const { what, keys, type, price } = attempt as PaymentAttempt<What>;
  return what.isPlain ? null : { what: { ...what, isPlain: true }, keys, type, price };
}

/**
 * Her totes show it as soon as it is paid, not before. It buys all of them: if she keeps only some, that
 * was another order.
 */
async function findInTotes({ what, price }: PaymentAttempt<What>): Promise<Found> {
  const { totes } = await ask(SERVICE_TYPES.totes.QUERY_TOTES, { filter: 'current' });
  // An answer without them proves nothing.
  if (!totes) throw NETWORK_MESSAGE;
  const items = totes
    .flatMap((tote) => tote.tote_products ?? [])
    .filter(({ id }) => what.itemIds.includes(String(id)));
  const [first] = items;
  if (!first || !items.every(isPurchased)) return { standing: 'unmade' };
  return { standing: 'paid', made: first.order?.id ? { id: first.order.id, price } : undefined };
}

/** Buys tote items: by contract, where she has one and the price allows it. */
export const garmentFlow: Flow<What, unknown, News> = {
  name: 'garments',
  success({ what }) {
    return `${nameGoods(what.itemIds.length, what.report.title)}支付成功`;
  },
  hasCodes: true,
  isUnseen: (attempt) => isContractPaymentId(getMethodId(attempt)),

  async getPrice({ what }) {
    const { QUERY_MULTI_TOTE_TRANSACTION_PREVIEW: document } = SERVICE_TYPES.totes;
    const choice = what.code ? { promo_code: what.code } : { disable_promo_code: true };
    const answer = await ask(document, { tote_product_ids: [...what.itemIds], ...choice });
    return answer.multi_tote_transaction_preview?.preview?.final_price;
  },

  async request(attempt) {
    const { what, type, price, isUnseen } = attempt;
    const input = {
      tote_product_ids: [...what.itemIds],
      // Nothing that she has signed since her tap charges her.
      payment_method_id: isUnseen ? getMethodId(attempt) : parsePaymentId(type),
      ...(what.code ? { promo_code: what.code } : {}),
    };
    const data = await mutate(SERVICE_TYPES.totes.MUTATION_MULTI_TOTE_TRANSACTION, { input });
    const answer = data.CreateMultiToteTransaction;
    // It refuses without a word.
    if (!answer?.order?.id) return { errors: [''] };
    reportPurchase('submit_order', what.report, answer.order.id, price);
    return answer;
  },

  findNew: findInTotes,

  onPaid({ tip }, { what, order, price }) {
    getOrders();
    updateBalance();
    reportPurchase('pay_order', what.report, order?.id, price);
    garmentsBought(what.itemIds, order ?? null);
    const { title, content } = tip ?? {};
    if (!title || !content) return;
    const notice = (
      <CustomAlertView title={title} message={content} cancel={{ title: '我知道了' }} />
    );
    // She may be led to her totes first.
    // biome-ignore lint/plugin: it tells of what she has bought.
    setTimeout(() => rootStores.modalStore.show(notice), ADMIRE_MS + 100);
  },
};
