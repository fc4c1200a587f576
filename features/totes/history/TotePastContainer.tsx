import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function TotePastContainer() {
  return <ScreenPlaceholder />;
}
