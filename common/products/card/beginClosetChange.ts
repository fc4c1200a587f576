import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import type { KnownProduct } from '@/stores/product/CardProduct';

/** The taps on one product's heart, for as long as any of them awaits its answer. */
interface Taps {
  count: number;
  unanswered: Set<number>;
  /** The latest tap that the service took; tap 0 is the state before the first. */
  accepted: { tap: number; inCloset: boolean };
}

const underWay = new Map<string, Taps>();

export const isInCloset = (id: string | null) =>
  !!id && rootStores.closetStore.closetIds.includes(id);

function show(product: KnownProduct, inCloset: boolean) {
  const { closetStore } = rootStores;
  if (inCloset) closetStore.addToCloset(product);
  else closetStore.removeFromCloset(product.id);
}

/**
 * Changes the local closet at once, and returns the callbacks for the request. After a failure the
 * heart returns to what the service last accepted, unless a later tap is still to decide; that is
 * all the message she needs. Answers may come in any order.
 */
export function beginClosetChange(product: KnownProduct & { id: string }, inCloset: boolean) {
  const { person } = session;
  const key = `${person}_${product.id}`;
  const taps = underWay.get(key) ?? {
    count: 0,
    unanswered: new Set(),
    accepted: { tap: 0, inCloset: isInCloset(product.id) },
  };
  const tap = ++taps.count;
  taps.unanswered.add(tap);
  underWay.set(key, taps);
  show(product, inCloset);

  function settle() {
    taps.unanswered.delete(tap);
    if (taps.unanswered.size === 0) underWay.delete(key);
    const isOvertaken = [...taps.unanswered].some((other) => other > tap);
    const isSameCustomer = session.person === person;
    // Also after a success: the closet may have been loaded just before the service took the tap.
    if (!isOvertaken && isSameCustomer) show(product, taps.accepted.inCloset);
  }

  return {
    onAccepted() {
      if (tap > taps.accepted.tap) taps.accepted = { tap, inCloset };
      settle();
    },
    onFailed: settle,
  };
}
