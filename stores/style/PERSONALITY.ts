/*
 * Supplies a fixed list of garment kinds, each joining an English string to a Chinese title and a
 * bundled picture. Nothing is computed: `type` identifies a choice, while `title` and `image`
 * describe it. The picture paths are written out as literals because React Native's bundler
 * resolves `require` at build time and can't follow a path put together at run time.
 */
import type { ImageRequireSource } from 'react-native';

/**
 * The group in brackets is part of the identity: 'Denim (jackets)' and 'Denim (pants)' differ only
 * there. It need not match the everyday grouping, as skirts come under 'Skirts (pants)'.
 */
interface GarmentType {
  /** What the service stores. */
  type: string;
  /**
   * Not a translation of `type`: 'Utility (jackets)' is titled 风衣, a trench coat, so neither can
   * be derived from the other.
   */
  title: string;
  /** 100 by 120 points. */
  image: ImageRequireSource;
}

/** The kinds of garment that a customer can say she likes. */
export const PERSONALITY: readonly GarmentType[] = [
  {
    type: 'Sheath Dresses (dresses)',
    title: '修身裙',
    image: require('@/assets/images/garments/sheath_dress.svg'),
  },
  {
    type: 'Shirt Dresses (dresses)',
    title: '衬衫裙',
    image: require('@/assets/images/garments/shirt_dress.svg'),
  },
  {
    type: 'Fit and Flare (dresses)',
    title: '公主裙',
    image: require('@/assets/images/garments/flared_dress.svg'),
  },
  {
    type: 'Shifts (dresses)',
    title: '直筒裙',
    image: require('@/assets/images/garments/shift_dress.svg'),
  },
  {
    type: 'Wrap Dresses (dresses)',
    title: '裹身裙',
    image: require('@/assets/images/garments/wrap_dress.svg'),
  },
  {
    type: 'Skirts (pants)',
    title: '半身裙',
    image: require('@/assets/images/garments/skirt.svg'),
  },
  {
    type: 'Shorts (pants)',
    title: '短裤',
    image: require('@/assets/images/garments/shorts.svg'),
  },
  { type: 'Tees (tops)', title: 'T恤', image: require('@/assets/images/garments/tee.svg') },
  {
    type: 'Sleeveless (tops)',
    title: '无袖上衣',
    image: require('@/assets/images/garments/sleeveless_top.svg'),
  },
  {
    type: 'Sweatshirts (tops)',
    title: '卫衣',
    image: require('@/assets/images/garments/sweatshirt.svg'),
  },
  {
    type: 'Cardigans (sweaters)',
    title: '开衫针织',
    image: require('@/assets/images/garments/cardigan.svg'),
  },
  {
    type: 'Utility (jackets)',
    title: '风衣',
    image: require('@/assets/images/garments/trench_coat.svg'),
  },
  {
    type: 'Bombers (jackets)',
    title: '机车夹克',
    image: require('@/assets/images/garments/biker_jacket.svg'),
  },
  {
    type: 'Vests (jackets)',
    title: '马甲',
    image: require('@/assets/images/garments/vest.svg'),
  },
  {
    type: 'Blazers (jackets)',
    title: '休闲西装',
    image: require('@/assets/images/garments/blazer.svg'),
  },
  {
    type: 'Denim (jackets)',
    title: '牛仔夹克',
    image: require('@/assets/images/garments/denim_jacket.svg'),
  },
  {
    type: 'Trousers (pants)',
    title: '长裤',
    image: require('@/assets/images/garments/trousers.svg'),
  },
  {
    type: 'Denim (pants)',
    title: '牛仔裤',
    image: require('@/assets/images/garments/jeans.svg'),
  },
];
