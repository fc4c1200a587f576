import type { Maybe } from '@/stores/records';

interface Data<Post> {
  customer_photo_summary: Maybe<{ customer_photos: Post[] | null }>;
}

/** An empty list is an answer too: the post is gone. */
export const readPosts = <Post>({ customer_photo_summary: summary }: Data<Post>) =>
  summary?.customer_photos;
