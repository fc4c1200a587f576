/*
 * Holds the state of the posting form: one PostDraft, the choices loaded from the server, and the
 * sending of the post. The draft lives as long as the screen, and effects tie its kept copy and
 * its uploads to that life. submit checks the draft, sends it, and reports the post through
 * onCreated, whether it comes from the answer or from a look at her newest post.
 */
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { MUTATION_CREATE_CUSTOMER_PHOTO } from '@/api/groups/customerPhotos';
import { ask } from '@/common/requests/ask';
import { useSender } from '@/common/requests/useSender';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { keyboard } from '@/platform/device/keyboard';
import type { Answer, Maybe } from '@/stores/records';
import type { ShownPost } from '../../photos/ShownPost';
import { checkSubmit, getCreateCustomerPhotoInput, type PostSubject } from '../postRules';
import { keepDraft } from './keepDraft';
import { PostDraft } from './PostDraft';

type Created = Answer<typeof MUTATION_CREATE_CUSTOMER_PHOTO, 'CreateCustomerPhoto'>;

export type PostFormState = ReturnType<typeof usePostForm>;

/**
 * Gives 7.jpg for a/b/7.jpg, so that photos match by name even where the rest of the address
 * differs.
 */
const getFileName = (address: Maybe<string>) => address?.split('/').pop();

/** Her newest post, if it has these words and one of these photos. */
async function findPublished({ content, photos }: PostDraft): Promise<ShownPost | undefined> {
  const names = photos.map(({ upload_url }) => getFileName(upload_url));
  const { QUERY_MY_CUSTOMER_PHOTOS, QUERY_THE_CUSTOMER_PHOTO } = SERVICE_TYPES.customerPhotos;
  const newest = await ask(QUERY_MY_CUSTOMER_PHOTOS, { page: 1, per_page: 1 });
  // An answer without a list must not pass for one that lacks her post.
  if (!newest.my_customer_photos) throw 'No list';
  const post = newest.my_customer_photos.find(
    (one) =>
      one.content === content && one.photos?.some(({ url }) => names.includes(getFileName(url))),
  );
  if (!post) return undefined;
  // What its poster needs.
  const { customer_photo_summary: summary } = await ask(QUERY_THE_CUSTOMER_PHOTO, {
    customer_photo_id: String(post.id),
  });
  return summary?.customer_photos?.[0] ?? post;
}

/** What both posting screens keep. For an `observer`. */
export function usePostForm(subject: PostSubject = {}) {
  const sender = useSender();
  const [draft] = useState(() => new PostDraft());
  const choices = useNeededAnswer(
    SERVICE_TYPES.customerPhotos.QUERY_STYLE_TAGS,
    ({ customer_photo_summary: found }) => {
      // Before the form is drawn, as the topic's title would push her words down.
      if (found) draft.offeredTopicId = found.share_topics?.[0]?.id ?? null;
      return found;
    },
  );
  // Without a tote item this is the text undefined, so such forms share one kept draft.
  const about = String(subject.toteProduct?.id);
  useEffect(() => keepDraft(draft, about), [draft, about]);
  // stopUploads itself is the cleanup: nothing is called now, only when the form goes.
  useEffect(() => draft.stopUploads, [draft]);

  /** Tells whether the post passed the check. A failure only frees the button again. */
  function submit(onCreated: (post: ShownPost, incentive?: Created['incentive']) => void) {
    keyboard.dismiss();
    if (!checkSubmit(draft)) return false;

    // Set by whichever of isDone and onAnswer finds the post, and read by onDone. Found by isDone,
    // it comes without an incentive.
    let post: Maybe<ShownPost>;
    let incentive: Created['incentive'] | undefined;
    sender.mutate(
      SERVICE_TYPES.customerPhotos.MUTATION_CREATE_CUSTOMER_PHOTO,
      { input: getCreateCustomerPhotoInput(draft, subject) },
      {
        async isDone() {
          post = await findPublished(draft);
          return !!post;
        },
        onAnswer({ CreateCustomerPhoto: created }) {
          post = created?.customer_photo;
          incentive = created?.incentive;
        },
        onDone() {
          if (!post) return;
          // Ahead of onCreated, so that isUnsaved is false and the kept copy dropped before the
          // caller moves on.
          draft.isPublished = true;
          onCreated(post, incentive);
        },
      },
    );
    return true;
  }

  return {
    draft,
    subject,
    choices,
    sender,
    isCreating: sender.isBusy || draft.isPublished,
    submit,
  };
}
