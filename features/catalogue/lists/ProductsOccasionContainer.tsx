import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function ProductsOccasionContainer() {
  return <ScreenPlaceholder />;
}
