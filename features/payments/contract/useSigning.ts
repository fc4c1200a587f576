import { useRef } from 'react';
import { useSender } from '@/common/requests/useSender';
import { useAppReturn } from '@/common/useAppReturn';
import { enableCustomerContract, type SigningOutcome } from '../kit/customerContract';
import { okButton, showAlert } from './contractAlerts';
import { type Lookup, queryMeContract } from './queryMeContract';

/**
 * Returns the function that sends her to WeChat to sign, and looks the result up once she is back.
 * That function tells whether it started: it doesn't while its last request is under way.
 */
export function useSigning(lookup: Lookup): () => boolean {
  const sender = useSender();
  const awaitingWeChatReturn = useRef(false);
  const lookUp = () => queryMeContract(lookup);

  useAppReturn(() => {
    if (!awaitingWeChatReturn.current) return;
    awaitingWeChatReturn.current = false;
    lookUp();
  });

  function onAnswer(outcome: SigningOutcome) {
    if (outcome === 'WeChat_GOBACK') awaitingWeChatReturn.current = true;
    else if (sender.isOpen) showAlert({ message: outcome.message, cancel: okButton(lookUp) });
  }

  return () =>
    sender.send<SigningOutcome>(
      (answer) => enableCustomerContract(lookup.openFreeService).then(answer),
      { onAnswer },
    );
}
