import { useEffect, useRef, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { identifyCustomer } from '@/common/signIn/identifyCustomer';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import { showNotice } from '../showNotice';
import { followBinding } from './followBinding';
import { undoSignIn } from './undoSignIn';

/** `bind` binds a number. A sign-in that she leaves without one is undone. */
export function useBinding({ navigation, route }: ScreenProps<'BindPhone'>) {
  const { currentCustomerStore, userPersonaStore } = rootStores;
  const sender = useSender();
  // The home tab may add its callback while the screen is open.
  const params = useLatest(route.params);
  const [isGuided] = useState(() => !!userPersonaStore.portrait);
  const stage = useRef<'open' | 'bound' | 'givenUp'>('open');

  // The back button, the back key, a swipe and a push that leads elsewhere all end here.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (stage.current !== 'open' || !params.current?.isLogin) return;
        stage.current = 'givenUp';
        // An account with a number is hers, also when a link has led here.
        if (currentCustomerStore.id && !currentCustomerStore.telephone) undoSignIn(isGuided);
      }),
    [navigation, params, currentCustomerStore, isGuided],
  );

  const refuse = (message = '绑定失败，请稍后再试') => {
    if (sender.isOpen && stage.current !== 'givenUp') showNotice(message);
  };

  const bind = (telephone: string, verification_code: string) =>
    sender.mutate(
      SERVICE_TYPES.me.MUTATION_UPDATE_CUSTOMER,
      { customer: { telephone, verification_code } },
      {
        onAnswer({ UpdateCustomer: binding }) {
          if (stage.current === 'givenUp') return;
          if (!binding?.customer) return refuse(binding?.errors?.[0]);
          stage.current = 'bound';
          currentCustomerStore.updateTelephone(telephone);
          identifyCustomer(String(binding.customer.id));
          if (sender.isOpen) followBinding(binding, params.current, navigation, sender);
        },
        failureText: null,
        onFailure: refuse,
      },
    );
  return { bind, sender };
}
