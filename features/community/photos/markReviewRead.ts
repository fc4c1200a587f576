import { SERVICE_TYPES } from '@/api';
import { sendInPassing } from '@/common/requests/inPassing';
import { rootStores } from '@/stores';

/** Marks the service's reply to a post as read. After a failure it just stays unread. */
export function markReviewRead(reviewId: string | number) {
  sendInPassing(
    SERVICE_TYPES.customerPhotos.MUTATION_READ_CUSTOMER_PHOTO_REVIEW,
    { input: { customer_photo_review_id: String(reviewId) } },
    ({ ReadCustomerPhotoReview: answer }) => {
      if (!answer) return;
      rootStores.currentCustomerStore.unreadCustomerPhotoReview = !!answer.has_unread_review;
    },
  );
}
