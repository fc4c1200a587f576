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

/** This area's routes, each with the parameters that it takes. */
interface CommunityRoutes {
  CustomerPhotoDetails: PostParams & { isFromNotification?: boolean; review_id?: string | number };
  CustomerPhotoFinished: SinglePostParams;
  ProductCustomerPhoto: SinglePostParams;
  CustomerPhotosReviewed: { data?: ShownPost } | undefined;
  RelatedToteProducts: {
    toteProducts: readonly PostedItem[];
    /** Those that are linked already. They count towards `maxLength`. */
    relatedToteProducts: readonly PostedItem[];
    maxLength: number;
    updateRelatedProducts?(chosen: PostedItem[]): void;
  };
  TaggingCustomerPhotos: {
    photos: readonly DraftPhoto[];
    index?: number;
    /** What a member's post is about, and all of its tote. */
    toteProduct?: PostedItem;
    toteProducts?: readonly PostedItem[];
    /** Missing when a push or a link opens it. */
    updateStickers?(photos: readonly DraftPhoto[]): void;
    renounceTagging?(): void;
  };
  MyCustomerPhotos: { toteId?: Maybe<number | string> } | undefined;
  SubmitCustomerPhoto: {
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
  };
  SearchProduct:
    | {
        selectedProducts?: readonly TaggedProduct[];
        onSelectedProductsChanged?(product: TaggedProduct): void;
      }
    | undefined;
  Stylist: undefined;
  MemberDressingList: undefined;
  CurrentCustomerHome: undefined;
  /** A link brings the id as text. */
  OtherCustomerHome: { customerId: Maybe<number | string>; avatarUrl?: Maybe<string> } | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends CommunityRoutes {}
}
