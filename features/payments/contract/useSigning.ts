import { useRef } from 'react';
import { useSender } from '@/common/requests/useSender';
import { useAppReturn } from '@/common/useAppReturn';
import { appState } from '@/platform/device/appState';
import { enableCustomerContract, type SigningOutcome } from '../kit/customerContract';
import { okButton, showAlert } from './contractAlerts';
import { type Lookup, queryMeContract } from './queryMeContract';

const TAKE_OVER_MS = 2000;

/**
 * Returns the function that sends her to WeChat to sign, and looks the result up once she is back.
 * That function tells whether it started: it doesn't while its last request is under way.
 */
export function useSigning(lookup: Lookup): () => boolean {
  const sender = useSender();
  const awaitingWeChatReturn = useRef(false);
  const lookUp = () => queryMeContract(lookup);

  function endVisit() {
    if (!awaitingWeChatReturn.current || appState.current() !== 'active') return;
    awaitingWeChatReturn.current = false;
    lookUp();
  }
  useAppReturn(endVisit);

  function onAnswer(outcome: SigningOutcome) {
    if (outcome === 'WeChat_GOBACK') {
      awaitingWeChatReturn.current = true;
      // She may have been there and back before its word came.
      setTimeout(endVisit, TAKE_OVER_MS);
    } else if (sender.isOpen) showAlert({ message: outcome.message, cancel: okButton(lookUp) });
  }

  return () =>
    sender.send<SigningOutcome>(
      (answer) => enableCustomerContract(lookup.openFreeService).then(answer),
      { onAnswer },
    );
}
