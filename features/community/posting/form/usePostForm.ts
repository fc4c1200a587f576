import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { MUTATION_CREATE_CUSTOMER_PHOTO, QUERY_STYLE_TAGS } from '@/api/groups/customerPhotos';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { useSender } from '@/common/requests/useSender';
import { keyboard } from '@/platform/device/keyboard';
import type { Answer } from '@/stores/records';
import type { ShownPost } from '../../photos/ShownPost';
import { checkSubmit, getCreateCustomerPhotoInput, type PostSubject } from '../postRules';
import { PostDraft } from './PostDraft';

type Choices = Partial<Answer<typeof QUERY_STYLE_TAGS, 'customer_photo_summary'>>;
type Created = Answer<typeof MUTATION_CREATE_CUSTOMER_PHOTO, 'CreateCustomerPhoto'>;

export type PostFormState = ReturnType<typeof usePostForm>;

/** What both posting screens keep. For an `observer`. */
export function usePostForm(subject: PostSubject = {}) {
  const sender = useSender();
  const [draft] = useState(() => new PostDraft());
  /** Null while they load. After a failure she posts without tags and topic. */
  const [choices, setChoices] = useState<Choices | null>(null);

  useEffect(() => {
    queryInBackground(
      SERVICE_TYPES.customerPhotos.QUERY_STYLE_TAGS,
      {},
      ({ customer_photo_summary: summary }) => {
        draft.topicId = summary?.share_topics?.[0]?.id ?? null;
        setChoices(summary ?? {});
      },
      () => setChoices({}),
    );
    return draft.stopUploads;
  }, [draft]);

  /** Tells whether the post passed the check. A failure only frees the button again. */
  function submit(onCreated: (post: ShownPost, incentive: Created['incentive']) => void) {
    keyboard.dismiss();
    if (!checkSubmit(draft)) return false;

    sender.mutate(
      SERVICE_TYPES.customerPhotos.MUTATION_CREATE_CUSTOMER_PHOTO,
      { input: getCreateCustomerPhotoInput(draft, subject) },
      {
        onAnswer({ CreateCustomerPhoto: created }) {
          if (!created?.customer_photo) return;
          draft.isPublished = true;
          onCreated(created.customer_photo, created.incentive);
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
