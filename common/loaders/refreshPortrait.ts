import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { rootStores } from '@/stores';
import { APP_EVENTS } from '../APP_EVENTS';

/** Call it after a change of her age or sizes, which her persona rests on. Failures stay unseen. */
export function refreshPortrait() {
  const { userPersonaStore } = rootStores;
  QNetwork(SERVICE_TYPES.me.QUERY_ME_PORTRAIT, {}, ({ data: { me } }) => {
    if (!me) return;
    const known = userPersonaStore.portrait;
    const hasChanged = !known || known.id !== me.portrait?.id;
    userPersonaStore.updatePortrait(me.portrait);
    userPersonaStore.updateCustomerPortraitStyles(me.customer_portrait_styles);
    if (hasChanged) DeviceEventEmitter.emit(APP_EVENTS.OnUpdateCustomerPortrait);
  });
}
