/*
 * Shows the brands with a logo_url under a plain title, asking for a single page of up to 200.
 */
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { BrandIndex } from './BrandIndex';
import { useBrands } from './useBrands';

export default function BrandsContainer({ navigation }: ScreenProps<'BrandsPage'>) {
  const brands = useBrands(200, 'logo_url');
  return (
    <TitledScreen title="品牌" hasBottomLine={false}>
      <BrandIndex brands={brands} navigation={navigation} />
    </TitledScreen>
  );
}
