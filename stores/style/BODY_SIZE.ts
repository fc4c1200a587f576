/*
 * Gives the Chinese texts and the picture that explain each body measure, as one constant table
 * keyed by profile field. The key union drives the `Record` type, so a new key without an entry,
 * or an entry under an unlisted key, fails to compile.
 */
import type { ImageRequireSource } from 'react-native';

export type MeasureKey =
  'shoulder_size' | 'waist_size' | 'hip_size_inches' | 'inseam' | 'bust_size_number';

interface MeasureExplanation {
  title: string;
  /** 228 by 228 points. */
  imageUrl: ImageRequireSource;
  description: string;
  /**
   * Missing for the shoulder width, whose entry says why the measure matters but not how to take
   * it, so readers must cope with undefined.
   */
  tutorial?: string;
}

/** Why and how each measure is taken, by its field of the profile. */
export const BODY_SIZE: Record<MeasureKey, MeasureExplanation> = {
  shoulder_size: {
    title: '肩宽',
    imageUrl: require('@/assets/images/measures/shoulder.svg'),
    description: '衣服肩线过宽会产生慵懒的视错，过窄则不得体，所以了解自己的肩宽非常重要',
  },
  waist_size: {
    title: '腰围',
    imageUrl: require('@/assets/images/measures/waist.svg'),
    description: '选择下装及连体衣服时都需参考腰围尺寸，合身的穿搭可以为你的形象加分',
    tutorial: '测量腰围时，软尺贴着皮肤，在肚脐眼上方3cm的水平位置围上一圈',
  },
  hip_size_inches: {
    title: '臀围',
    imageUrl: require('@/assets/images/measures/hip.svg'),
    description: '合身的衣服也更时尚，了解自己，才能扬长避短',
    tutorial: '双腿靠拢站直，将软尺经过臀部最高点水平测量一圈。要确保尺子所在地都是水平的',
  },
  inseam: {
    title: '内腿长',
    imageUrl: require('@/assets/images/measures/inseam.svg'),
    description: '只有提供准确的尺码，才能获得完美合身体验',
    tutorial: '双腿靠拢站直，测量裤裆到脚底的长度',
  },
  bust_size_number: {
    title: '上胸围',
    imageUrl: require('@/assets/images/measures/bust.svg'),
    description: '正确测量上胸围，挑衣服再也不用跟着感觉走',
    tutorial: '用软尺紧贴着身体通过乳头的水平位置围上一圈',
  },
};
