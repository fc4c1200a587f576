/*
 * Makes one sample customer photo for each nickname when the module loads. An outfit is built
 * around a main garment, and the same pieces fill both the picture and the product list, so the
 * two agree.
 */
import compact from 'lodash/compact';
import type { Answer } from '../core/Answer';
import { nth } from '../core/nth';
import { customerPhoto } from '../pictures/addresses';
import { outfitFor } from './outfitFor';
import { clothes, inSlots } from './sampleProducts';

export type CustomerPhoto = Answer<'CustomerPhotoV2'> & { id: number; ageInHours: number };

const NICKNAMES = '阿柚 搭配师安然 南风 小鹿 一一 搭配师小禾 木棉 清和 橙子 初七 苏苏 半夏'.split(
  ' ',
);

const COMMENTS = [
  '上身比图片还好看，同事追着问了一整天。',
  '面料很舒服，穿了一天也不皱。',
  '第一次尝试这个颜色，意外地合适。',
];

const isOnePiece = inSlots('连衣裙');
const worn = clothes.filter(inSlots('连衣裙 衬衣 套头 半裙')).filter(({ swappable }) => swappable);

/** The newest first. */
export const customerPhotos = NICKNAMES.map((nickname, index): CustomerPhoto => {
  const main = nth(worn, 2 + index * 3);
  const { garments, accessories } = outfitFor(main);
  // A one-piece needs no second garment. compact drops the false this leaves, and an accessory
  // that is missing.
  const pieces = compact([main, !isOnePiece(main) && garments[0], accessories[0]]);
  const url = customerPhoto(
    pieces.map(({ id }) => id),
    index,
  );
  // The age grows with the index, which keeps the newest first: index 2 is photo 7003, 74 hours
  // old.
  return {
    id: 7001 + index,
    ageInHours: 14 + index * 30,
    content: nth(COMMENTS, index),
    photos: [{ url, mobile_url: url, width: 800, height: 1200, stickers: [] }],
    customer: {
      id: 2001 + index,
      nickname,
      role: nickname.startsWith('搭配师') ? { type: 'platform_stylist' } : null,
    },
    products: pieces.map((product) => ({ product })),
  };
});
