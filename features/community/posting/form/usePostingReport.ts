import { useEffect, useState } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { PostDraft } from './PostDraft';

const secondsSince = (time: number) => `${Math.floor((Date.now() - time) / 1000)}秒`;

/** Returns notes for the screen to fill in, and reports them when she gives a tagged post up. */
export function usePostingReport(draft: PostDraft) {
  const [notes] = useState(() => ({
    openedAt: Date.now(),
    /** Of the last submit that passed the check. */
    passedAt: 0,
    hasFailedCheck: false,
    hadFocus: false,
    hasOpenedGuide: false,
    isCompleted: false,
  }));

  useEffect(
    () => () => {
      if (notes.isCompleted || !draft.hasTagged) return;
      AnalyticsTracker.onEvent({
        id: 'photos_submit_left',
        attributes: {
          input_content: draft.content,
          click_input_box: String(notes.hadFocus),
          click_match_button: String(notes.passedAt > 0),
          click_unmatch_button: String(notes.hasFailedCheck),
          click_guide: String(notes.hasOpenedGuide),
          select_style_tag: String(draft.tags.length),
          upload_photo_amount: String(draft.photos.length),
          stay_to_left_time: secondsSince(notes.openedAt),
          ...(notes.passedAt > 0 && { submit_to_left_time: secondsSince(notes.passedAt) }),
        },
      });
    },
    [notes, draft],
  );

  return notes;
}
