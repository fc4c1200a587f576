import type { TadaDocumentNode } from 'gql.tada';
import { observable, when } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { NothingElse } from '@/api/NothingElse';
import { toteCartChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { Sender, type Sending } from '@/common/requests/Sender';
import { watchSession } from '@/common/requests/watchSession';
import { rootStores } from '@/stores';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import type { Maybe } from '@/stores/records';

type CartAnswer = Record<string, Maybe<{ tote_cart?: Maybe<ToteCart> }>>;

/** The store holds the new cart by the time that these run. */
interface Change<Data> extends Pick<Sending<Data>, 'onAnswer' | 'onDone' | 'onRefusal'> {
  /** Whether this cart shows the change: what a lost answer, or a second tap, is judged by. */
  isIn(cart: ToteCart): boolean;
  /** What she has tapped, for `isChanging`. */
  what: string;
}

/** All her changes share it, so that each is made to the cart that the one before has left. */
export const cartSender = new Sender();

/** The latest first. */
const underWay = observable.array<{ what: string; isSameSession(): boolean }>([], { deep: false });

/** Observable: the last of these that she has tapped, while its change has yet to be answered. */
export const getLatestChange = (...whats: string[]) =>
  underWay.find(({ what, isSameSession }) => isSameSession() && whats.includes(what))?.what;

/** Whatever she has tapped shows it. */
export const isChanging = (what: string) => !!getLatestChange(what);

/** From her tap on, also while an earlier change holds it up. */
export async function showChange(what: string, change: () => Promise<unknown>): Promise<void> {
  const entry = { what, isSameSession: watchSession() };
  underWay.unshift(entry);
  await change().finally(() => underWay.remove(entry));
}

/** Runs the step once her earlier changes are answered, which is at once most of the time. */
export async function inTurn(step: () => void): Promise<void> {
  const isSameSession = watchSession();
  while (cartSender.isBusy) await when(() => !cartSender.isBusy);
  if (isSameSession()) step();
}

/** As the service has it now. Null when she has none. */
export async function askToteCart(): Promise<Maybe<ToteCart>> {
  const { me } = await ask(SERVICE_TYPES.toteCart.QUERY_ME_TOTECART, {});
  if (!me) throw NETWORK_MESSAGE;
  rootStores.toteCartStore.updateToteCart(me.tote_cart);
  return me.tote_cart;
}

/** Changes her cart, or tells her why not. Without a good answer the cart itself tells what became of it. */
export function changeCart<
  Data extends CartAnswer,
  Variables extends object,
  Sent extends NoInfer<Variables>,
>(
  document: TadaDocumentNode<Data, Variables>,
  variables: Sent & NothingElse<Sent, Variables>,
  { isIn, what, onAnswer, ...outcomes }: Change<NoInfer<Data>>,
): void {
  const { toteCartStore } = rootStores;
  const step = () => {
    if (toteCartStore.toteCart && isIn(toteCartStore.toteCart)) return;
    cartSender.mutate<Data, Variables, Sent>(document, variables, {
      async isDone() {
        const cart = await askToteCart();
        return !!cart && isIn(cart);
      },
      onAnswer(data) {
        for (const payload of Object.values(data)) toteCartStore.updateToteCart(payload?.tote_cart);
        onAnswer?.(data);
      },
      ...outcomes,
      onFailure: (failure) => failure === NETWORK_MESSAGE && toteCartChanged(),
    });
  };
  showChange(what, () => inTurn(step).then(() => when(() => !cartSender.isBusy)));
}
