import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function LookBooksContainer() {
  return <ScreenPlaceholder />;
}
