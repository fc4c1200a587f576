import { makeAutoObservable, observable } from 'mobx';

interface Reason {
  title: string;
  /** She must choose at least one of these. */
  subReasons?: readonly string[];
  /** She can choose only one of them. */
  isSingle?: boolean;
  note?: string;
  /** She must write something. */
  asksForText?: boolean;
}

const stopUsingSubReasons = [
  '商品款式不喜欢',
  '商品风格不喜欢',
  '商品质量不满意',
  '商品品牌不喜欢',
  '商品经常缺货',
  '符合我的尺码商品少',
  '挑选商品不便利',
  '寄还衣箱麻烦',
  '包月价格太贵',
  '售后服务差',
  '无频繁换装需求',
  '担忧洗衣问题',
  '不接受共享服装',
  '个人原因',
];

const pauseSubReasons = ['要出门 （出差、旅行等）', '最近衣服多，没需求', '最近没喜欢的衣服'];

export const reasons: readonly Reason[] = [
  { title: '不打算继续使用了', subReasons: stopUsingSubReasons },
  { title: '仍会续费，只想关闭功能' },
  {
    title: '想要暂停使用一段时间',
    note: '你可以选择暂停会员期，不浪费会员期哦～',
    subReasons: pauseSubReasons,
    isSingle: true,
  },
  { title: '其他原因', asksForText: true },
];

/** Why she cancels her contract. */
export class CancelForm {
  reason: Reason | null = null;
  text = '';
  /** Whether each is chosen, in the order in which she first tapped them. */
  private subReasons = new Map<string, boolean>();

  constructor() {
    makeAutoObservable(this, { reason: observable.ref });
  }

  get chosenSubReasons() {
    return [...this.subReasons.keys()].filter((subReason) => this.subReasons.get(subReason));
  }

  get isComplete() {
    if (this.reason?.subReasons) return this.chosenSubReasons.length > 0;
    return this.reason?.asksForText ? this.text !== '' : this.reason !== null;
  }

  /** The service expects a comma after the last entry too. */
  get remark() {
    const entries = [this.reason?.title, ...this.chosenSubReasons, this.text];
    return entries.map((entry) => (entry ? `${entry},` : '')).join('');
  }

  toggleReason(reason: Reason) {
    this.reason = this.reason === reason ? null : reason;
    this.subReasons.clear();
    this.text = '';
  }

  toggleSubReason(subReason: string) {
    const wasChosen = this.subReasons.get(subReason);
    if (this.reason?.isSingle) this.subReasons.clear();
    this.subReasons.set(subReason, !wasChosen);
  }

  write(text: string) {
    this.text = text;
  }
}
