import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function FreePurchaseInvitaionContainer() {
  return <ScreenPlaceholder />;
}
