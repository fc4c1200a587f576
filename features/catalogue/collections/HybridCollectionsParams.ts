import type { TopicCampaign } from '@/common/products/openTopic';

export interface TopicType {
  key: string;
  name: string;
}

export interface HybridCollectionsParams {
  title?: string;
  /** The chips to offer. The list then never shows a topic of another type. */
  filters?: readonly TopicType[];
  extra?: TopicCampaign;
}
