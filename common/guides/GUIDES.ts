/*
 * Holds the texts of the first-use guides as plain data: each key names a guide, and its array
 * lists the steps in order. A step names its targets on the screen and what to say about them. The
 * key type is derived from the object, so a new guide needs no more than an entry here.
 */
import type { Explained } from './guideTargets';

export interface GuideStep extends Explained {
  title: string;
  text?: string;
  /** What a tap does, in other words than usual. */
  action?: string;
}

/**
 * Shared by two guides: `defaultToteCart` puts the empty slot before these three and so has four
 * steps, `onboardingToteCart` has just the three. An edit here changes both.
 */
const CART_STEPS: readonly GuideStep[] = [
  {
    targets: ['cart closet'],
    title: '不知道穿什么？',
    text: '点这里，看看为你挑选的服饰',
  },
  {
    targets: ['cart catalogue'],
    title: '还想再逛逛？',
    text: '全部服饰任你挑，看中就加入衣箱',
  },
  {
    targets: ['cart order'],
    title: '选好了就下单',
    text: '我们会尽快把衣箱送到你手上',
  },
];

/** The first-use guides, step by step. */
export const GUIDES = {
  defaultToteCart: [
    {
      targets: ['empty slot'],
      title: '这是你的新衣箱',
      text: '点击空衣位，放入喜欢的衣服和配饰',
    },
    ...CART_STEPS,
  ],
  onboardingToteCart: CART_STEPS,
  oldToteCart: [
    {
      targets: ['cart closet'],
      title: '从这里添加服饰',
      text: '为你挑好的款式，都在这里',
    },
  ],
  toteCartFreeService: [
    {
      targets: ['cart raz switch'],
      title: 'raz可以临时关闭',
      text: '近期不方便归还时，关掉这个开关就好',
    },
  ],
  cloest: [{ targets: [], title: '点亮爱心，收进愿望衣橱', text: '挑选衣箱时，一下就能找到它' }],
  productDetails: [
    {
      targets: ['product button'],
      // A short phone has them below.
      whereSeen: ['product sizes'],
      title: '选好尺码，加入衣箱',
      text: '喜欢的这件，会随下个衣箱寄给你',
    },
  ],
  buyClothes: [
    {
      targets: ['garments to buy'],
      title: '勾选喜欢的商品，一起购买更优惠',
      action: '我知道了',
    },
  ],
  detialsProductCodeShareGuide: [
    {
      targets: ['product code'],
      around: ['share panel'],
      title: '复制商品码',
      text: '发给好友，分享这件单品',
    },
  ],
  TaggingCustomerPhotos: [
    {
      targets: ['tagged photo'],
      title: '把标签拖到单品上',
      text: '轻点圆点，可以调转标签的方向',
    },
    {
      targets: ['tagged products'],
      title: '还搭配了别的单品？',
      text: '点选下方的单品，就能添加标签',
    },
    { targets: ['next tagged photo'], title: '切换到下一张', text: '每张照片都可以标记单品' },
  ],
  personalRecommend: [
    { targets: ['liked'], title: '喜欢就点它', text: '收进愿望衣橱' },
    { targets: ['disliked'], title: '不喜欢就跳过', text: '下次推荐会更懂你' },
  ],
} satisfies Record<string, readonly GuideStep[]>;

/**
 * `satisfies` checks the steps but leaves the keys literal, so this is a union of the guides'
 * names; a `Record<string, …>` annotation would widen it to `string`. Renaming a key therefore
 * changes the type for whoever uses the name.
 */
export type GuideKind = keyof typeof GUIDES;
