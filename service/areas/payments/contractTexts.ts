import { ownAddress } from '../../core/ownAddress';
import { poster } from '../pictures';

export const CONTRACT_TEXTS_PATH = '/hps/contract/texts.json';

const plain = (text: string) => ({ text, increasedBold: false });
const bold = (text: string) => ({ text, increasedBold: true });

export const contractTexts = {
  openContractWelfare: {
    bannerUrl: poster('开通免密支付', 750, 240),
    bannerUrlFreeService: poster('开通自在选', 750, 240),
    contentArray: [
      { title: '优先发货', logoUrl: poster('快', 96), description: '你的衣箱会被优先整理、寄出' },
      {
        title: '续费更优惠',
        logoUrl: poster('惠', 96),
        description: [plain('每次自动续费'), bold('立减80元')],
      },
      { title: '随时可关闭', logoUrl: poster('随', 96), description: '到期前会提醒你，关闭不收费' },
    ],
  },
  agreement: { title: '免密支付协议', url: ownAddress('/agreement') },
  contractActiveWelfare: [[plain('自动续费'), bold('立减80元')], [plain('会员期不中断')]],
  dialogMessage: [plain('关闭后将不再享受'), bold('续费优惠'), plain('，确认关闭吗？')],
  openQuestions: [
    { title: '什么时候扣款？', description: '会员到期当天自动续费，扣款前会通知你。' },
    { title: '可以关闭吗？', description: [bold('随时可以'), plain('，已付的会员期不受影响。')] },
  ],
};
