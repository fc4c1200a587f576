import { noSwipe, type ParamsOf, route } from '@/common/navigation/route';
import type { Column } from '@/common/viewability/Column';
import type { Maybe } from '@/stores/records';
import type { PostId } from './kit/Post';
import type { ShownPost } from './photos/ShownPost';
import type { DraftPhoto, PostedItem, TaggedProduct } from './posting/DraftPhoto';

interface PostParams {
  id?: PostId;
  /** What the opener knows of the post. It shows until the rest has arrived. */
  data?: ShownPost;
}

interface SinglePostParams extends PostParams {
  column?: Column;
  /** The photo to open at. */
  index?: number;
  /** Her own post is shared as a poster. */
  sharePoster?: boolean;
}

/** This area's routes. */
export const communityRoutes = {
  CustomerPhotoDetails: route<
    PostParams & { isFromNotification?: boolean; review_id?: string | number }
  >({ shows: ({ id }) => id }),
  CustomerPhotoFinished: route<SinglePostParams>({ shows: ({ id }) => id, needsCustomer: true }),
  ProductCustomerPhoto: route<SinglePostParams>({ shows: ({ id }) => id }),
  CustomerPhotosReviewed: route<{ data?: ShownPost } | undefined>({ needsCustomer: true }),
  RelatedToteProducts: route<{
    toteProducts: readonly PostedItem[];
    /** Those that are linked already. They count towards `maxLength`. */
    relatedToteProducts: readonly PostedItem[];
    maxLength: number;
    updateRelatedProducts?(chosen: PostedItem[]): void;
  }>(),
  TaggingCustomerPhotos: route<{
    photos: readonly DraftPhoto[];
    index?: number;
    /** What a member's post is about, and all of its tote. */
    toteProduct?: PostedItem;
    toteProducts?: readonly PostedItem[];
    /** Missing when a push or a link opens it. */
    updateStickers?(photos: readonly DraftPhoto[]): void;
    renounceTagging?(): void;
  }>({
    shows: ({ toteProduct, photos }) => [toteProduct?.id, photos?.[0]?.uri],
    options: noSwipe,
  }),
  MyCustomerPhotos: route<{ toteId?: Maybe<number | string> } | undefined>({ needsCustomer: true }),
  SubmitCustomerPhoto: route<{
    toteProduct: PostedItem;
    toteProducts: readonly PostedItem[];
    toteId: Maybe<number>;
    isLatest: boolean;
    updataProductCustomerPhotos?(
      post: ShownPost,
      toteId: Maybe<number>,
      toteProductId: Maybe<number>,
      isLatest: boolean,
    ): void;
  }>({ shows: ({ toteProduct }) => toteProduct?.id, needsCustomer: true, options: noSwipe }),
  SearchProduct: route<
    | {
        selectedProducts?: readonly TaggedProduct[];
        onSelectedProductsChanged?(product: TaggedProduct): void;
      }
    | undefined
  >(),
  Stylist: route({ options: noSwipe }),
  MemberDressingList: route(),
  CurrentCustomerHome: route({ needsCustomer: true }),
  /** A link brings the id as text. */
  OtherCustomerHome: route<
    { customerId: Maybe<number | string>; avatarUrl?: Maybe<string> } | undefined
  >({ shows: ({ customerId }) => customerId }),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof communityRoutes> {}
}
