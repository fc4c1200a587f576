import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function HelperContainner() {
  return <ScreenPlaceholder />;
}
