/*
 * Holds the wording and picture addresses that present password-free payment, put together once on
 * load. The discount text comes from the first group of the sample plans, so the promises here
 * follow the plans' own numbers.
 */
import { ownAddress } from '../../core/ownAddress';
import { planGroups } from '../plans/samplePlans';
import { contractPicture } from './contractPictures';

export const CONTRACT_TEXTS_PATH = '/hps/contract/texts.json';

/**
 * A text is either a bare string or a list of such runs, which lets part of a sentence stand out
 * in bold.
 */
const plain = (text: string) => ({ text, increasedBold: false });
const bold = (text: string) => ({ text, increasedBold: true });

/**
 * The first group alone counts; without any group the default leaves no cards, and the join below
 * yields no text instead of throwing.
 */
const [cards = []] = planGroups;
/** Such as "月卡立减30元". */
const discount = cards
  .map(({ pretty_name, autoRenewDiscount }) => `${pretty_name}立减${autoRenewDiscount}元`)
  .join('，');

export const contractTexts = {
  openContractWelfare: {
    bannerUrl: contractPicture('banner'),
    bannerUrlFreeService: contractPicture('freeServiceBanner'),
    contentArray: [
      {
        title: '优先发货',
        logoUrl: contractPicture('parcel'),
        description: '你的衣箱会被优先整理、寄出',
      },
      {
        title: '续费更优惠',
        logoUrl: contractPicture('saving'),
        description: [plain('每次自动续费'), bold(discount)],
      },
      {
        title: '随时可关闭',
        logoUrl: contractPicture('toggle'),
        description: '到期前会提醒你，关闭不收费',
      },
    ],
  },
  agreement: { title: '免密支付协议', url: ownAddress('/agreement') },
  contractActiveWelfare: [[plain('自动续费'), bold(discount)], [plain('会员期不中断')]],
  dialogMessage: [
    plain('关闭后将不再享受'),
    bold('续费优惠'),
    plain('和'),
    bold('优先发货'),
    plain('特权，确认关闭吗？'),
  ],
  openQuestions: [
    { title: '什么时候扣款？', description: '会员到期前两天自动续费，扣款前会通知你。' },
    { title: '可以关闭吗？', description: [bold('随时可以'), plain('，已付的会员期不受影响。')] },
  ],
};
