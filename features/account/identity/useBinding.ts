import { useEffect, useRef, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useSender } from '@/common/requests/useSender';
import { identifyCustomer } from '@/common/signIn/identifyCustomer';
import { cleanNumber } from '@/common/ui/text/numberFields';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import { showNotice } from '../showNotice';
import { type Binding, followBinding } from './followBinding';
import { undoSignIn } from './undoSignIn';

async function isBound(telephone: string) {
  const { me } = await ask(SERVICE_TYPES.me.QUERY_ME_TERSE, {});
  if (!me) throw NETWORK_MESSAGE;
  return cleanNumber('telephone', me.telephone ?? '') === telephone;
}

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
        // Else the account is hers, also when a link has led here.
        if (!currentCustomerStore.owesTelephone) return;
        stage.current = 'givenUp';
        undoSignIn(isGuided);
      }),
    [navigation, params, currentCustomerStore, isGuided],
  );

  const refuse = (message?: string) => {
    if (sender.isOpen && stage.current !== 'givenUp') showNotice(message || '绑定失败，请稍后再试');
  };

  const bind = (telephone: string, verification_code: string) => {
    // Where the answer was lost, nobody knows what the binding has brought along.
    let answer: Binding | undefined;
    return sender.mutate(
      SERVICE_TYPES.me.MUTATION_UPDATE_CUSTOMER,
      { customer: { telephone, verification_code } },
      {
        // The code is used up: a second try would be refused.
        isDone: () => isBound(telephone),
        onAnswer(data) {
          answer = data.UpdateCustomer ?? {};
        },
        onDone() {
          if (stage.current === 'givenUp') return;
          if (answer && !answer.customer) return refuse();
          stage.current = 'bound';
          currentCustomerStore.updateTelephone(telephone);
          identifyCustomer(String(currentCustomerStore.id));
          if (sender.isOpen) followBinding(answer ?? {}, params.current, navigation, sender);
        },
        failureText: null,
        onFailure: refuse,
      },
    );
  };
  return { bind, sender };
}
