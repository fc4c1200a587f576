import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { rootStores } from '@/stores';
import { APP_EVENTS } from '../APP_EVENTS';

/** Her age and her sizes count for her persona. After a failure the next start brings it. */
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
