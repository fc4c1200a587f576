import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { AppNavigation } from '../navigation/AppNavigation';
import { FillSaleCodeModal } from './FillSaleCodeModal';

/** `onFinished` hears of a bound code or a skip while the prompt still shows; not of the back key. */
export function showFillSalesCodeModal(
  onFinished: Maybe<(bound: boolean) => void>,
  navigation: AppNavigation,
) {
  rootStores.modalStore.show(<FillSaleCodeModal onFinished={onFinished} navigation={navigation} />);
}
