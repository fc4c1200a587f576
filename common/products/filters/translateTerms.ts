import { rootStores } from '@/stores';
import { COLOR_FAMILIES, TEMPERATURES, type Term } from '@/stores/catalogue/builtInFilterTerms';
import { findLabel } from './terms';

const FIXED_TERMS: readonly Term[] = [
  { dresses: '连衣裙' },
  { tops: '上衣' },
  { skirts: '半裙' },
  { shorts: '短裤' },
  { pants: '裤子' },
  { sweaters: '毛衫' },
  { jackets: '外套' },
  { bracelets: '手镯' },
  { earrings: '耳环' },
  { necklaces: '项链' },
  { rings: '戒指' },
  { scarves: '围巾' },
  { handbags: '包包' },
  { hats: '帽饰' },
  { gloves: '手套' },
  { clothing: '全部服装' },
  { accessory: '全部饰品' },
  ...COLOR_FAMILIES,
  ...TEMPERATURES,
];

/** The label of a filter key. One without a label, such as a size, stands for itself. */
export function translateTerms(key: string): string {
  return (
    findLabel(FIXED_TERMS, key) ??
    findLabel(rootStores.filtersTermsStore.allFilterTerms, key) ??
    key
  );
}
