import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function AntiCheatContainer() {
  return <ScreenPlaceholder />;
}
