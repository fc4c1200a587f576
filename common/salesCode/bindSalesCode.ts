import { SERVICE_TYPES } from '@/api';
import type { MUTATION_BIND_SALES_CODE } from '@/api/groups/salesman';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import type { Answer, Maybe, Member } from '@/stores/records';
import type { AppNavigation } from '../navigation/AppNavigation';
import { ask } from '../requests/ask';
import type { Sender, Sending } from '../requests/Sender';
import { showBindSuccessAlert } from './showBindSuccessAlert';

type Gift = Member<Answer<typeof MUTATION_BIND_SALES_CODE, 'BindRecSalesCode'>, 'receive_coupon'>;

interface Rules extends Pick<Sending<unknown>, 'onRefusal' | 'onFailure'> {
  navigation: AppNavigation;
  onBound(): void;
}

async function isBoundTo(code: string) {
  const answer = await ask(SERVICE_TYPES.me.QUERY_ME, {});
  if (!answer.me) throw 'No record';
  storeCustomer(answer);
  const bound = answer.me.customer_bind_salesman?.salesman?.raw_sales_code;
  return bound?.toUpperCase() === code.toUpperCase();
}

/** Binds her to the salesman with this code, which the service accepts only once. */
export function bindSalesCode(
  sender: Sender,
  code: string,
  { navigation, onBound, ...others }: Rules,
): void {
  const { appStore, currentCustomerStore } = rootStores;
  let gift: Maybe<Gift>;
  sender.mutate(
    SERVICE_TYPES.salesman.MUTATION_BIND_SALES_CODE,
    { input: { rec_sales_code: code } },
    {
      ...others,
      isDone: () => isBoundTo(code),
      onAnswer({ BindRecSalesCode: outcome }) {
        if (!outcome) return;
        const { can_fill_sales_code, customer_bind_salesman, receive_coupon } = outcome;
        currentCustomerStore.updateSalesCode(can_fill_sales_code, customer_bind_salesman);
        gift = receive_coupon;
      },
      onDone() {
        appStore.showToastWithOpacity('验证成功');
        onBound();
        if (gift?.banner_url) showBindSuccessAlert(gift, navigation);
      },
    },
  );
}
