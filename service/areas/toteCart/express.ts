/*
 * Holds the delivery options and answers which of them serve an address, what they cost and when
 * they arrive. The list for the app keeps an option that doesn't serve the address but disables
 * it, while findExpress refuses to find it; both rely on serves, so they agree. Arrival days are
 * reckoned from the present hour in China.
 */
import { chinaNow } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import { writeTime } from '../../core/dates';
import { poster } from '../app/pictures';
import type { Address } from './shippingAddress';

const SF = { id: '1', name: '顺丰速运', icon: poster('顺', 102) };
const JD = { id: '2', name: '京东物流', icon: poster('京', 102) };

/** Where the warehouses are. */
const NEAR_PROVINCES = ['广东省', '上海市', '北京市'];

/**
 * The group has to match one of the two titles in expressDataFor, or the option is missing from
 * the app's list. A fee of 0 earns the free-shipping tags.
 */
const OPTIONS = [
  { id: '1', group: '标准配送', title: '顺丰标快', company: SF, days: 2, fee: 0 },
  { id: '2', group: '标准配送', title: '京东快递', company: JD, days: 3, fee: 0 },
  { id: '3', group: '加急配送', title: '顺丰特快', company: SF, days: 1, fee: 12 },
  {
    id: '4',
    group: '加急配送',
    title: '京东同城次晨达',
    company: JD,
    days: 1,
    fee: 0,
    isLocal: true,
  },
];

/** What is ordered from this hour on leaves on the next day. */
const LAST_HOUR = 16;

export const DISPATCH_NOTE = `每天${LAST_HOUR}:00前下单，当天发货；之后下单次日发货。`;

export type Express = (typeof OPTIONS)[number];

/**
 * Without an address or a state this is false, so the local option is refused and the arrival is a
 * day later.
 */
const isNear = (address?: Address | null) => NEAR_PROVINCES.includes(address?.state ?? '');

const serves = ({ isLocal }: Express, address?: Address | null) => !isLocal || isNear(address);

/**
 * Ids are compared strictly as strings: the number 1 finds nothing.
 */
export const findExpress = (id: unknown, address?: Address | null) =>
  OPTIONS.find((option) => option.id === id && serves(option, address));

const tag = (title: string, isFilled: boolean): Answer<'ButtonTag'> => ({
  title,
  title_color: isFilled ? '#ffffff' : '#e85c40',
  bg_color: isFilled ? '#e85c40' : '#ffffff',
  border_color: '#e85c40',
});

export function describeExpress(
  option: Express,
  address?: Address | null,
): Answer<'SubscriptionTypeExpressType'> {
  const { id, title, company, fee } = option;
  const disabled = !serves(option, address);
  return {
    id,
    disabled,
    tips: disabled ? '该地址暂不支持' : null,
    express_code: `express_${id}`,
    express_title: title,
    original_express_title: title,
    express_type: { id, name: title, express_company: company },
    btn_tags: fee
      ? [tag('加急', true), tag(`+${fee}元`, false)]
      : [tag('会员', true), tag('包邮', false)],
  };
}

export const expressDataFor = (address?: Address): Answer<'DeliverExpressData'> => ({
  default_select_id: '1',
  show_express_group_title: true,
  express_groups: ['标准配送', '加急配送'].map((title) => ({
    title,
    subscription_type_express_types: OPTIONS.filter(({ group }) => group === title).map((option) =>
      describeExpress(option, address),
    ),
  })),
});

export const durationsOf = (companyId: unknown, address?: Address): Answer<'ExpressDuration'>[] => {
  const now = chinaNow();
  // Ordered at 23:59 on 31 January for 四川省, the delay is 1 + 1 = 2 days. With the 1 day of 顺丰特快
  // that makes 3 February.
  const delay = (now.hour() < LAST_HOUR ? 0 : 1) + (isNear(address) ? 0 : 1);
  return OPTIONS.filter(({ company }) => company.id === companyId).map(({ id, title, days }) => {
    const arrival = now.add(days + delay, 'day');
    return {
      id,
      name: title,
      title,
      predict_date_time: writeTime(arrival),
      predict_duration: `预计${arrival.format('M月D日')}送达`,
    };
  });
};
