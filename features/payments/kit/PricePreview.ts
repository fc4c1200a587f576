import type { TadaDocumentNode } from 'gql.tada';
import isEqual from 'lodash/isEqual';
import noop from 'lodash/noop';
import { action, makeObservable, observable, when } from 'mobx';
import { callSafely } from '@/api/failures';
import type { NothingElse } from '@/api/NothingElse';
import { ask } from '@/common/requests/ask';
import { PATIENT_ROUNDS } from '@/common/requests/askUntilFound';
import { Poll } from '@/common/requests/Poll';
import { readYuan, type Sum } from '@/common/yuan';

/** How long a tap waits for its price. Longer than that, and she is told to try again. */
export const LONGEST_PRICE_MS = 20_000;

/** What she agrees to pay. */
export interface AskedPrice {
  /** Null while the next one is awaited. */
  readonly price: number | null;
  /** The last one that was there for her to read. */
  readonly seen: number | null;
  /** "Failed" is what she is told after some rounds: it is asked again all the same. */
  readonly status: 'asking' | 'failed' | 'current';
  /** At once, in place of the next try. */
  askAgain(): void;
}

/** Until the price is known, or won't be soon. Never rejects. */
export const whenPriced = (price: { status: AskedPrice['status'] }): Promise<void> =>
  when(() => price.status !== 'asking', { timeout: LONGEST_PRICE_MS }).catch(noop);

const shown = new Set<{ refresh(): void }>();

/** She is back on a screen or in the app, or has paid: her credit and codes may be others by now. */
export function refreshPrices(): void {
  for (const preview of shown) preview.refresh();
}

/**
 * What the service would charge for exactly what is chosen now. Ask at every change: the price is
 * gone until the new one is known. The question is repeated until its answer has a price, and
 * whenever `refreshPrices` says so.
 */
export class PricePreview<Data, Variables extends object> {
  /** Also while the next is awaited: for codes, texts and whatever else isn't a sum. */
  latest: Data | null = null;
  status: 'asking' | 'failed' | 'current' = 'asking';
  /** What `latest` answers. */
  private answered: object | null = null;
  /** The question under way is the same once more. */
  private isRepeated = false;
  private repeat = () => {};
  private readonly poll = new Poll();

  constructor(
    private readonly document: TadaDocumentNode<Data, Variables>,
    private readonly getPrice: (answer: Data) => Sum,
  ) {
    makeObservable<this, 'isRepeated'>(this, {
      latest: observable.ref,
      status: observable,
      isRepeated: observable,
    });
  }

  /** Null unless its price holds. */
  get answer(): Data | null {
    return this.status === 'current' ? this.latest : null;
  }

  /** While it is null, nothing can be paid. */
  get price(): number | null {
    return this.answer && this.seen;
  }

  /** What stands before her, though it may not hold: it stays while the same is asked once more. */
  get shown(): Data | null {
    return this.isRepeated ? this.latest : null;
  }

  get shownPrice(): number | null {
    return this.shown && this.seen;
  }

  get seen(): number | null {
    return this.latest && readYuan(this.getPrice(this.latest));
  }

  /** For `Awaited`, on a screen that is empty without the first answer. */
  get search() {
    const status = this.status === 'failed' ? 'failing' : 'asking';
    return { status, askAgain: this.askAgain } as const;
  }

  /** At once, in place of the next try. */
  askAgain = (): void => this.repeat();

  ask<Sent extends Variables>(
    variables: Sent & NothingElse<Sent, Variables>,
    onAnswer?: (answer: Data) => void,
  ): void {
    shown.add(this);
    this.repeat = () => this.ask<Sent>(variables, onAnswer);
    const fail = action((round: number) => {
      if (round >= PATIENT_ROUNDS) this.status = 'failed';
      return 'again' as const;
    });
    this.isRepeated = isEqual(variables, this.answered);
    this.status = 'asking';
    this.poll.start({
      ask: () => ask<Data, Variables, Sent>(this.document, variables),
      onFailure: (_message, round) => fail(round),
      // Whoever waits for the status hears of it after `onAnswer`.
      onAnswer: action((answer, round) => {
        if (readYuan(this.getPrice(answer)) === null) return fail(round);
        this.latest = answer;
        this.answered = variables;
        this.isRepeated = true;
        this.status = 'current';
        callSafely(() => onAnswer?.(answer));
        return 'done';
      }),
    });
  }

  refresh(): void {
    if (!this.poll.isRunning) this.repeat();
  }

  /** What a page reckons from the answer. */
  reckon(getPrice: (answer: Data) => number | null): AskedPrice {
    const preview = this;
    return {
      get price() {
        return preview.answer && getPrice(preview.answer);
      },
      get seen() {
        return preview.latest && getPrice(preview.latest);
      },
      get status() {
        return preview.status;
      },
      askAgain: this.askAgain,
    };
  }

  stop(): void {
    shown.delete(this);
    this.poll.stop();
  }
}
