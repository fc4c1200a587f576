import { useEffect, useRef } from 'react';
import { asRecord, asRecords } from '@/common/looseJson';
import { askAddressInPassing } from '@/common/requests/inPassing';

/** Loads an exit questionnaire ahead of her leaving. Empty until then, and when it has no answers. */
export function useQuestionnaire(address: string): { readonly current: unknown } {
  const questionnaire = useRef<unknown>(null);
  useEffect(() => {
    // After a failure she simply leaves unasked.
    askAddressInPassing(address, (document) => {
      if (asRecords(asRecord(document).content).length) questionnaire.current = document;
    });
  }, [address]);
  return questionnaire;
}
