import type { TadaDocumentNode } from 'gql.tada';
import { useState } from 'react';
import type { NothingElse } from '@/api/NothingElse';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { rootStores } from '@/stores';

/** Saves a page of preferences. */
export function usePreferenceSaver() {
  const sender = useSender();
  // From then on the page can always be saved, also when she returns to what it opened with.
  const [hasSaved, setHasSaved] = useState(false);

  function save<Data, Variables extends object, Sent extends NoInfer<Variables>>(
    document: TadaDocumentNode<Data, Variables>,
    variables: Sent & NothingElse<Sent, Variables>,
    onSaved?: () => void,
  ) {
    if (!requireSignIn()) return;
    sender.mutate<Data, Variables, Sent>(document, variables, {
      onDone() {
        onSaved?.();
        setHasSaved(true);
        rootStores.appStore.showToastWithOpacity('保存成功');
      },
    });
  }
  return { save, hasSaved, sender };
}
