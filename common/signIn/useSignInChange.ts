import { useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';
import { type SignInHandlers, watchSignIn } from './watchSignIn';

/** For screens that reload when a customer signs in or out. See `watchSignIn` for the timing. */
export function useSignInChange(handlers: SignInHandlers) {
  const latest = useLatest(handlers);
  useEffect(() => watchSignIn(() => latest.current), [latest]);
}
