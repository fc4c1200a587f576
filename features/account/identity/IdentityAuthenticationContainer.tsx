import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function IdentityAuthenticationContainer() {
  return <ScreenPlaceholder />;
}
