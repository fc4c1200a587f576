import { useRef, useState } from 'react';
import { loadCustomer } from '@/common/loaders/loadCustomer';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { Form } from '@/common/ui/edges/FormScrollView';
import { useReturn } from '@/common/useReturn';
import {
  isCompleteAddress,
  pickAddress,
} from '@/features/tote-cart/kit/addresses/shippingAddressFilter';
import { afterNextFrame } from '@/platform/afterNextFrame';
import { chinaNow, readDate } from '@/platform/clocks';
import { rootStores } from '@/stores';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';
import type { Maybe } from '@/stores/records';
import { showChoice, showNotice } from '../../parts/alerts';
import { toPickupAddress } from './toPickupAddress';

interface PickupTime {
  requested: string;
  shown: string;
}

export type Pickup = ReturnType<typeof usePickup>;

/**
 * When and where the courier comes; for an `observer`. Until she chooses another address he comes
 * where he is `booked`, if he is. Else it is read from the address book at every drawing, so he goes
 * where the card says, however the book has changed.
 */
export function usePickup(navigation: AppNavigation, booked?: Maybe<LocalShippingAddress>) {
  const addresses = rootStores.currentCustomerStore.localShippingAddresses;
  const [keepsAddress, setKeepsAddress] = useState(!!booked?.address_1);
  const address = keepsAddress && booked ? booked : pickAddress(addresses);
  const [time, setTime] = useState<PickupTime | null>(null);
  const leaveBooked = () => setKeepsAddress(false);
  const form = useRef<Form>(null);

  function refuse(reason: string) {
    showNotice(reason);
    // A time that has passed is dropped by then.
    afterNextFrame(() => form.current?.showEmptyField());
  }

  // Her address book comes with her record.
  useReturn(() => void loadCustomer());

  return {
    /** For the form in which she says it. */
    form,
    addresses,
    address,
    time,
    setTime,

    selectAddress: () =>
      navigation.push('ShippingAddress', {
        isSelectAddress: true,
        selectAddress: leaveBooked,
        onConfirmAdd: leaveBooked,
      }),
    editAddress: () =>
      navigation.push('EditAndAddShippingAddress', { edit: true, mark: address?.mark }),

    /** Without a complete address it asks her for one. */
    checkAddress() {
      if (keepsAddress || addresses.some(isCompleteAddress)) return true;
      showChoice('请添加收货地址', '添加', () =>
        navigation.push('EditAndAddShippingAddress', { edit: false }),
      );
      return false;
    },

    /** The pickup's part of a booking. Without a time that can still be booked it asks her for one. */
    takeInput() {
      if (!time || !address) return refuse('请选择时间');
      // The service takes a window until an hour after its start, but closes the form on a later one.
      if (readDate(time.requested)?.add(1, 'hour').isBefore(chinaNow())) {
        setTime(null);
        return refuse('这个时间段已经过了，请重新选择时间');
      }
      return { requested_pickup_at: time.requested, pickup_address: toPickupAddress(address) };
    },
  };
}
