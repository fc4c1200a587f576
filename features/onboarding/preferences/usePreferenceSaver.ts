import { useState } from 'react';
import type { OnFailure } from '@/api/gateway';
import { useSender } from '@/common/requests/useSender';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { requireSignIn } from '../kit/requireSignIn';

type Outcome = Maybe<{ errors?: Maybe<readonly string[]> }>;
type Request = (answer: (outcome: Outcome) => void, fail: OnFailure) => void;

/** Saves a page of preferences. A refusal shows nothing, like a failure: she may tap again. */
export function usePreferenceSaver() {
  const sender = useSender();
  // From then on the page can always be saved, also when she returns to what it opened with.
  const [hasSaved, setHasSaved] = useState(false);

  function save(request: Request, onSaved?: () => void) {
    if (!requireSignIn()) return;
    sender.send(request, {
      onAnswer(outcome) {
        if (!outcome || outcome.errors?.length) return;
        onSaved?.();
        setHasSaved(true);
        rootStores.appStore.showToastWithOpacity('保存成功');
      },
    });
  }
  return { save, hasSaved, isBusy: sender.isBusy };
}
