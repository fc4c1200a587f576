import { rootStores } from '@/stores';
import { getAdvisorType } from './getAdvisorType';

/** The advisor who looks after customers of her kind, if the service has named one. */
export const getAdvisorConfig = () =>
  rootStores.copyWritingStore.wechat_subscribe_message_configs.find(
    ({ advisor_type }) => advisor_type === getAdvisorType(),
  );
