/*
 * Turns promotion plans into items to draw, either a linked picture or a label with its text. Each
 * plan gives at most one item, and the order stays.
 */
import type { Maybe } from '@/stores/records';

export const PromotionType = { image: 'image', labelText: 'labelText' } as const;

/** A tote's plans come as banners, those of a preview or an order as labels. */
export interface OperationPlan {
  new_banner_url?: Maybe<string>;
  new_banner_width?: Maybe<number>;
  new_banner_height?: Maybe<number>;
  landing_page_url?: Maybe<string>;
  label_text?: Maybe<string>;
  display_title?: Maybe<string>;
}

/**
 * The banner is tested first, so it wins when a plan has both.
 */
function toItem(plan: OperationPlan) {
  if (plan.new_banner_url) {
    return {
      type: PromotionType.image,
      url: plan.new_banner_url,
      width: plan.new_banner_width,
      height: plan.new_banner_height,
      linkUrl: plan.landing_page_url,
    };
  }
  // A `display_title` alone isn't enough: without a label the plan is dropped by the filter below.
  if (!plan.label_text) return null;
  return { type: PromotionType.labelText, label: plan.label_text, content: plan.display_title };
}

export const toPromotionItems = (plans: readonly OperationPlan[]) =>
  plans.map(toItem).filter((item) => item !== null);
