import type {
  QUERY_PERSONAL_RECOMMEND_BANNER,
  QUERY_PERSONAL_RECOMMEND_DETAILS,
} from '@/api/groups/recommendService';
import { defineStore } from '../defineStore';
import type { CardProduct } from '../product/CardProduct';
import type { Answer, Maybe, Member } from '../records';
import { storeAnswer } from '../storeAnswer';

export type PersonalRecommend = Answer<typeof QUERY_PERSONAL_RECOMMEND_DETAILS, 'personal_rec'>;
export type PersonalRecommendItem = Member<PersonalRecommend, 'items'>;

type BannerAnswer = Answer<typeof QUERY_PERSONAL_RECOMMEND_BANNER, 'personal_rec'>;
type PersonalRecommendBanner = Member<BannerAnswer, 'summary'> & {
  recommend_at: BannerAnswer['rec_at'];
};

/** The weekly set of products that the customer likes or dislikes one by one. */
export class RecommendStore {
  products: readonly CardProduct[] = [];
  presonalRecommend: PersonalRecommend | null = null;
  presonalRecommendBanner: PersonalRecommendBanner | null = null;
  presonalRecommendItems: readonly PersonalRecommendItem[] = [];

  constructor() {
    defineStore<RecommendStore>(this, {
      saved: {
        key: 'recommend',
        fields: {
          products: 'list',
          presonalRecommend: 'whole',
          presonalRecommendBanner: 'whole',
          presonalRecommendItems: 'list',
        },
      },
    });
  }

  updateProducts(products: readonly CardProduct[]): void {
    this.products = [...products];
  }

  /** Without a record the whole recommendation goes, not only its banner. */
  updatePresonalRecommendBanner(recommend?: Maybe<BannerAnswer>): void {
    if (!recommend) {
      this.resetPresonalRecommend();
      return;
    }
    const { summary, rec_at } = recommend;
    this.presonalRecommendBanner = {
      total: summary?.total ?? null,
      title: summary?.title ?? null,
      description: summary?.description ?? null,
      exhibited_items: summary?.exhibited_items ?? null,
      recommend_at: rec_at,
    };
  }

  /** Returns whether to ask again, as she has answered a card meanwhile. */
  updatePresonalRecommend(recommend: PersonalRecommend): boolean {
    return storeAnswer<RecommendStore>(this, recommend, {
      presonalRecommend: recommend,
      presonalRecommendItems: recommend.items ?? [],
    });
  }

  /** The answer to a like or dislike holds only part of both records, and is laid over them. */
  updatePresonalRecommendItemLikeStatus(
    item: Maybe<Partial<PersonalRecommendItem>>,
    recommend?: Maybe<Partial<PersonalRecommend>>,
  ): void {
    const rated = this.presonalRecommendItems.find(({ id }) => id === item?.id);
    if (!rated) return;
    this.presonalRecommendItems = this.presonalRecommendItems.map((entry) =>
      entry === rated ? { ...entry, ...item } : entry,
    );
    // The service may speak of the next set already. Both are written, as only both may be replaced.
    const isSameSet = this.presonalRecommend?.id === recommend?.id;
    this.presonalRecommend &&= { ...this.presonalRecommend, ...(isSameSet && recommend) };
  }

  resetPresonalRecommend(): void {
    this.presonalRecommend = null;
    this.presonalRecommendBanner = null;
    this.presonalRecommendItems = [];
  }
}
