import { session } from '@/stores/customer/session';

/** Call it when a request leaves. Returns a function that says false once another may be here. */
export function watchSession(): () => boolean {
  const { person } = session;
  return () => session.person === person;
}
