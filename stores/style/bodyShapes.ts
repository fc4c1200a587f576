/*
 * Describes the same five body shapes in four lists, which differ in picture size, order, wording
 * and the fields they fill in. The lists draw on two shared picture tables, so replacing a picture
 * there changes it in each list that uses it. `type` is the link between the lists and has to stay
 * identical in all four.
 */
import type { ImageRequireSource } from 'react-native';

export interface BodyShape {
  /** What the profile stores. */
  type: string;
  title: string;
  image: ImageRequireSource;
  /**
   * Filled in only by `SHAPESMALL`.
   */
  description?: string;
}

/** Down to the thighs, 96 by 140 points. */
const SMALL_PICTURES = {
  Slender: require('@/assets/images/shapes/slender_small.svg'),
  Heart: require('@/assets/images/shapes/heart_small.svg'),
  Pear: require('@/assets/images/shapes/pear_small.svg'),
  Hourglass: require('@/assets/images/shapes/hourglass_small.svg'),
  Apple: require('@/assets/images/shapes/apple_small.svg'),
};

/** The whole figure, 150 by 420 points. */
const LARGE_PICTURES = {
  Slender: require('@/assets/images/shapes/slender_large.svg'),
  Heart: require('@/assets/images/shapes/heart_large.svg'),
  Pear: require('@/assets/images/shapes/pear_large.svg'),
  Hourglass: require('@/assets/images/shapes/hourglass_large.svg'),
  Apple: require('@/assets/images/shapes/apple_large.svg'),
};

/**
 * The title of 'Heart' is 倒三角型 here but 倒三角 in `SHAPESMALL` and `SHAPELARGE`, so look a shape up
 * by `type`, not by title.
 */
export const SHAPE: readonly BodyShape[] = [
  { type: 'Slender', title: '矩形', image: SMALL_PICTURES.Slender },
  { type: 'Heart', title: '倒三角型', image: SMALL_PICTURES.Heart },
  { type: 'Pear', title: '梨型', image: SMALL_PICTURES.Pear },
  { type: 'Hourglass', title: '沙漏型', image: SMALL_PICTURES.Hourglass },
  { type: 'Apple', title: '苹果型', image: SMALL_PICTURES.Apple },
];

export const SHAPESMALL: readonly BodyShape[] = [
  { type: 'Slender', title: '矩形', description: '腰线不明显', image: SMALL_PICTURES.Slender },
  { type: 'Heart', title: '倒三角', description: '肩宽胯窄', image: SMALL_PICTURES.Heart },
  { type: 'Pear', title: '梨型', description: '大腿粗臀部大', image: SMALL_PICTURES.Pear },
  {
    type: 'Hourglass',
    title: '沙漏型',
    description: '腰细翘臀有胸',
    image: SMALL_PICTURES.Hourglass,
  },
  { type: 'Apple', title: '苹果型', description: '腰粗臀部大', image: SMALL_PICTURES.Apple },
];

/** The first one stands in for a customer who has named no shape. */
export const SHAPELARGE: readonly BodyShape[] = [
  { type: 'Hourglass', title: '沙漏型', image: LARGE_PICTURES.Hourglass },
  { type: 'Heart', title: '倒三角', image: LARGE_PICTURES.Heart },
  { type: 'Slender', title: '矩形', image: LARGE_PICTURES.Slender },
  { type: 'Pear', title: '梨型', image: LARGE_PICTURES.Pear },
  { type: 'Apple', title: '苹果型', image: LARGE_PICTURES.Apple },
];

/**
 * Runs in the order of `SHAPE` and `SHAPESMALL`, so an index is good for all three. It isn't for
 * `SHAPELARGE`: index 0 is 'Slender' here and 'Hourglass' there. The narrower type keeps callers
 * from reading a title that these entries lack.
 */
export const SHAPEBIG: readonly Pick<BodyShape, 'type' | 'image'>[] = [
  { type: 'Slender', image: LARGE_PICTURES.Slender },
  { type: 'Heart', image: LARGE_PICTURES.Heart },
  { type: 'Pear', image: LARGE_PICTURES.Pear },
  { type: 'Hourglass', image: LARGE_PICTURES.Hourglass },
  { type: 'Apple', image: LARGE_PICTURES.Apple },
];
