import { useRef } from 'react';
import { useSender } from '@/common/requests/useSender';
import { useAppReturn } from '@/common/useAppReturn';
import { appState } from '@/platform/device/appState';
import { enableCustomerContract, type SigningOutcome } from '../kit/customerContract';
import { okButton, showAlert } from './contractAlerts';
import { type Lookup, queryMeContract } from './queryMeContract';

const TAKE_OVER_MS = 2000;

/**
 * `start` sends her to WeChat to sign, and the result is looked up once she is back. It tells whether it
 * started: it doesn't while its last request is under way. She stays where she has moved on to meanwhile.
 */
export function useSigning(lookup: Lookup) {
  const { navigation, openFreeService } = lookup;
  const sender = useSender();
  const awaitingWeChatReturn = useRef(false);
  const lookUp = () => queryMeContract(lookup);

  function endVisit() {
    if (!awaitingWeChatReturn.current || appState.current() !== 'active') return;
    awaitingWeChatReturn.current = false;
    lookUp();
  }
  useAppReturn(endVisit);

  function onAnswer(outcome: SigningOutcome | null) {
    if (outcome === 'WeChat_GOBACK') {
      awaitingWeChatReturn.current = true;
      // She may have been there and back before its word came.
      setTimeout(endVisit, TAKE_OVER_MS);
    } else if (outcome && navigation.isFocused())
      showAlert({ message: outcome.message, cancel: okButton(lookUp) });
  }

  const isWaiting = () => navigation.isFocused() && appState.current() === 'active';
  const start = () =>
    sender.run(() => enableCustomerContract(openFreeService, isWaiting), { onAnswer });
  return { start, sender };
}
