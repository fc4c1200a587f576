import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/paging/ask';
import { usePoll } from '@/common/requests/usePoll';
import type { PersonaPage } from './personaRecord';

/** Empty until the service has given some: it is asked every second until then. */
export function usePersonaPages(): readonly PersonaPage[] {
  const [pages, setPages] = useState<readonly PersonaPage[]>([]);
  const poll = usePoll();
  useEffect(() => {
    poll.start({
      ask: () => ask(SERVICE_TYPES.userPersona.PORTRAIT_PAGE, {}),
      waitMs: 1000,
      onAnswer({ portrait_pages_v2: found }) {
        if (!found?.length) return 'again';
        setPages(found);
        return 'done';
      },
    });
  }, [poll]);
  return pages;
}
