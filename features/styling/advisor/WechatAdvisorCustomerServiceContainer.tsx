import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function WechatAdvisorCustomerServiceContainer() {
  return <ScreenPlaceholder />;
}
