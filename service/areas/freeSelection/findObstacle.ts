/*
 * Looks at her credit, her current totes and her cart in turn and gives the first refusal that
 * fits, or undefined if nothing stands in the way. The order of the tote checks matters, as each
 * takes for granted what the ones before it have ruled out.
 */
import type { World } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';
import { balanceOf } from '../payments/credit';
import { cartOf, FREE_SELECTION_SLOTS } from '../toteCart/Cart';
import { isUndecided } from '../totes/Tote';
import { currentTotesOf } from '../totes/totesOf';

const refusal = (error_code: string, message: string) => ({ error_code, message });

/** What keeps her from closing the service, if anything does. */
export function findObstacle(world: World, customer: Customer) {
  const cart = cartOf(customer);
  const tote = currentTotesOf(world, customer).find(
    (held) => held.tote_free_service?.state === 'active',
  );

  if (balanceOf(customer) < 0) {
    return refusal(
      'errors_free_service_need_recharge_account',
      '你的信用账户有欠款，付清后才能关闭raz',
    );
  }
  if (tote && !tote.delivered_at) {
    return refusal('errors_free_service_has_locked_totes', '使用了raz的衣箱还在路上，暂时不能关闭');
  }
  if (tote && isUndecided(tote.tote_free_service)) {
    return refusal('errors_free_service_has_incomplete_totes', '请先选择归还或留下衣箱里的raz');
  }
  // By now the tote is delivered and she has decided, so what remains is the wait for the
  // warehouse.
  if (tote) {
    return refusal('errors_exists_unreturn_free_service_product', '仓库收到你归还的raz后才能关闭');
  }
  // Closing sets freeSelection to 'none', so the extra places must be empty first. With fewer than
  // FREE_SELECTION_SLOTS clothing places free, some of them are in use.
  if (cart.freeSelection === 'on' && cart.freeOf('clothing') < FREE_SELECTION_SLOTS) {
    return refusal('errors_free_service_in_cart', '新衣箱正在使用raz衣位，请先移除多选的衣服');
  }
}
