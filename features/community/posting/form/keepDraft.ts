import omit from 'lodash/omit';
import { reaction } from 'mobx';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { loadStore } from '@/stores/persist';
import type { PostDraft } from './PostDraft';

interface KeptPost
  extends Pick<PostDraft, 'content' | 'tags' | 'photos' | 'hasTagged' | 'leftTopicId'> {
  customerId?: string | null;
  /** The tote's item that it is about. */
  about: string;
}

const MOST_KEPT = 10;

/** Only published addresses: the device may have cleared the files by then. */
const getUploaded = ({ photos }: PostDraft) =>
  photos.flatMap((photo) => (photo.upload_url ? { ...photo, uri: photo.upload_url } : []));

/**
 * The system may end the app while she writes: behind the photo picker, or as she folds the phone. The
 * next form about the same item goes on with what she had. Returns the function that ends the keeping.
 */
export function keepDraft(draft: PostDraft, about: string): () => void {
  const { customerPhotosStore } = rootStores;
  const { customerId } = session;
  const getKept = () => customerPhotosStore.unfinishedPosts as readonly KeptPost[];
  const isThis = (post: KeptPost) =>
    post.about === about && [customerId, undefined].includes(post.customerId);
  let stop: (() => void) | undefined = () => {};

  loadStore(customerPhotosStore).then(() => {
    if (!stop) return;
    const kept = getKept().find(isThis);
    if (kept && !draft.isUnsaved) Object.assign(draft, omit(kept, 'about', 'customerId'));
    stop = reaction(
      (): KeptPost | null => {
        if (!draft.isUnsaved) return null;
        const { content, tags, hasTagged, leftTopicId } = draft;
        return {
          customerId,
          about,
          content,
          tags,
          photos: getUploaded(draft),
          hasTagged,
          leftTopicId,
        };
      },
      (post) => {
        const others = getKept().filter((other) => !isThis(other));
        customerPhotosStore.unfinishedPost = [...others, ...(post ? [post] : [])].slice(-MOST_KEPT);
      },
    );
  });

  return () => {
    stop?.();
    stop = undefined;
  };
}
