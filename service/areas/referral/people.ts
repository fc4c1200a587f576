/*
 * Makes the people and the past times that fill sample lists, and turns a customer into the same
 * masked shape. A sample person depends on her place number alone, so the same place gives the
 * same person each time.
 */
import { chinaNow } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import { writeTime } from '../../core/dates';
import { nth } from '../../core/nth';
import { poster } from '../app/pictures';
import type { Customer } from '../customers/sampleCustomers';

/** Somebody as she appears in another's lists. */
export type Person = Answer<'OtherCustomer'>;

const NICKNAMES = (
  '思雨 小麦 安安 周末去看海 可可 一诺 Momo 南乔 芋圆 嘉宁 喜欢连衣裙的阿宝同学 ' +
  '小舟 雨桐 七月 念慈 糖糖 晓彤 沐沐 星禾 Yuki 之遥 茉莉 静姝'
).split(' ');

const mask = (telephone: string) => `${telephone.slice(0, 3)}****${telephone.slice(-4)}`;

/** Sample events don't all happen at this minute of the day. */
export const daysAgo = (days: number) =>
  writeTime(
    chinaNow()
      .subtract(days, 'day')
      .subtract((days * 137) % 400, 'minute'),
  );

/**
 * Place 1 gives the prefix 186 and the ending 1024 + 1371 = 2395, masked as 186****2395. The
 * remainder keeps the ending between 1024 and 9023, thus at four digits. Every fifth person has no
 * avatar.
 */
export function samplePerson(place: number, nickname = nth(NICKNAMES, place)): Person {
  return {
    nickname,
    avatar: place % 5 === 4 ? null : poster([...nickname][0] ?? '', 96),
    masked_telephone: mask(
      `${nth([138, 186, 159, 177], place)}0000${1024 + ((place * 1371) % 8000)}`,
    ),
  };
}

export const toPerson = ({ nickname, avatar_url, telephone }: Customer): Person => ({
  nickname,
  avatar: avatar_url,
  masked_telephone: telephone && mask(telephone),
});
