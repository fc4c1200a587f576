import { autorun } from 'mobx';
import { travellingText } from '@/platform/device/travellingText';
import { rootStores } from '../index';
import { loadStore } from '../persist';

/**
 * Her address book is on the device alone, and what the app saves stays out of backups. So a copy of the
 * book travels to her next phone. There it waits for her to sign in, as after the end of a session.
 */
export async function carryAddresses(): Promise<void> {
  const { currentCustomerStore: customer } = rootStores;
  await loadStore(customer);
  let carried = travellingText.read();
  try {
    if (!customer.id) customer.leftAddresses ??= JSON.parse(carried ?? 'null');
  } catch {
    // Damaged: it is written anew.
  }
  autorun(() => {
    const { id, localShippingAddresses, shippingAddress, leftAddresses } = customer;
    const book = id ? { id, localShippingAddresses, shippingAddress } : leftAddresses;
    const text = book && JSON.stringify(book);
    if (text === carried) return;
    carried = text;
    travellingText.write(text);
  });
}
