import type { TadaDocumentNode } from 'gql.tada';
import { makeObservable, observable } from 'mobx';
import { NETWORK_MESSAGE, SIGNED_OUT_MESSAGE } from '@/api/failures';
import { Mutate, QNetwork } from '@/api/gateway';
import { rootStores } from '@/stores';
import { watchSession } from './watchSession';

/** A mutation has no time limit of its own. */
const FREE_AFTER_MS = 60_000;

export interface Sending<Data, Failure = string> {
  /**
   * A refusal that comes as data arrives here too. Also runs after the screen has closed: put
   * whatever opens a screen or a dialog behind `isOpen`.
   */
  onAnswer?(data: Data): void;
  /** Also hears of an error thrown in `onAnswer`. */
  onFailure?(failure: Failure): void;
  /**
   * What she reads when it fails, in place of the gateway's sentence. Null: nothing, as for a heart,
   * a receipt, or where `onFailure` says it in another way.
   */
  failureText?: string | null;
  /** However long it takes, no second request leaves: she would pay twice. */
  mayCharge?: boolean;
  /** Goes without the guard, and doesn't count as busy. */
  everyTap?: boolean;
}

/** A request outside GraphQL fails with a record. */
function tellFailure(failure: unknown) {
  // The sign-in form has just opened.
  if (failure === SIGNED_OUT_MESSAGE) return;
  const text = typeof failure === 'string' && failure ? failure : NETWORK_MESSAGE;
  rootStores.appStore.showToastWithOpacity(text);
}

/**
 * The way in which a screen sends what she asked for: one request at a time, and nothing at all
 * for an answer that comes after she signed out. Each method tells whether the request left.
 */
export class Sender {
  /** Observable. Set before any redraw, and free again by the time a callback runs. */
  isBusy = false;
  /** Whether the screen still stands. `useSender` keeps it. */
  isOpen = true;

  constructor() {
    makeObservable(this, { isBusy: observable });
  }

  mutate<Data, Variables extends object>(
    document: TadaDocumentNode<Data, Variables>,
    variables: NoInfer<Variables>,
    sending?: Sending<NoInfer<Data>>,
  ): boolean {
    return this.send<Data, string>(
      (answer, fail) => Mutate(document, variables, ({ data }) => answer(data), fail),
      sending,
    );
  }

  query<Data, Variables extends object>(
    document: TadaDocumentNode<Data, Variables>,
    variables: NoInfer<Variables>,
    sending?: Sending<NoInfer<Data>>,
  ): boolean {
    return this.send<Data, string>(
      (answer, fail) => QNetwork(document, variables, ({ data }) => answer(data), fail),
      sending,
    );
  }

  /** For any other request: a `POST`, or a service of several steps. */
  send<Data, Failure = string>(
    request: (answer: (data: Data) => void, fail: (failure: Failure) => void) => void,
    { onAnswer, onFailure, failureText, mayCharge, everyTap }: Sending<Data, Failure> = {},
  ): boolean {
    if (this.isBusy && !everyTap) return false;
    const free = everyTap ? undefined : this.hold(mayCharge);
    const isSameSession = watchSession();
    let isAnswered = false;
    request(
      (data) => {
        free?.();
        isAnswered = true;
        if (isSameSession()) onAnswer?.(data);
      },
      (failure) => {
        free?.();
        if (!isSameSession()) return;
        // An error thrown in `onAnswer` is no text for her.
        if (!isAnswered && failureText !== null) tellFailure(failureText ?? failure);
        onFailure?.(failure);
      },
    );
    return true;
  }

  /** The returned function works once, so that a late end never frees a later request. */
  private hold(isForGood = false) {
    let isHeld = true;
    const free = () => {
      clearTimeout(timer);
      if (isHeld) this.isBusy = false;
      isHeld = false;
    };
    const timer = isForGood ? undefined : setTimeout(free, FREE_AFTER_MS);
    this.isBusy = true;
    return free;
  }
}
