import type { TadaDocumentNode } from 'gql.tada';
import isEqual from 'lodash/isEqual';
import { makeObservable, observable, runInAction, when } from 'mobx';
import { callSafely, NETWORK_MESSAGE, SIGNED_OUT_MESSAGE } from '@/api/failures';
import { Mutate, QNetwork } from '@/api/gateway';
import type { NothingElse } from '@/api/NothingElse';
import { rootStores } from '@/stores';
import { findOut } from './findOut';
import { refusalIn } from './mutate';
import { watchSession } from './watchSession';

/** A mutation has no time limit of its own. */
const WAIT_MS = 60_000;
/** What it has brought about comes soon, or she hears without it. */
const NEWS_MS = 5000;

export const OUTDATED = '内容有更新，请核对后再提交';

export interface LastLook {
  /**
   * What she commits herself to: what she has read of it, and what she has entered herself. Nothing that
   * may change without harm.
   */
  read(): unknown;
  /** What `read` gave when she was asked to confirm it. Left out: what it gives at her tap. */
  seen?: unknown;
  /** Brings what `read` gives up to date. */
  askAgain(): Promise<unknown>;
}

export interface Sending<Data, Failure = string> {
  /**
   * Asked right before it leaves, with the sender busy since her tap. If it reads otherwise by then, she is
   * told to look again, and the screen has to show what has come; once her screen has closed, or another
   * stands before it, nothing leaves either.
   */
  lastLook?: LastLook;
  /**
   * What the service has accepted. Also runs after the screen has closed: put whatever opens a screen
   * or a dialog behind `isOpen`.
   */
  onAnswer?(data: Data): void;
  /** Runs after `onAnswer`, and alone where only `isDone` could tell that it was accepted. */
  onDone?(): void;
  /**
   * For whatever does harm when it's sent twice: asks the service whether it stands as she has just
   * sent it. This is asked before she reads of any failure or refusal, as an answer may be lost, and
   * what she has done before counts as done. A text says why it can't be done any more, which she
   * reads instead. It rejects when nobody can tell.
   */
  isDone?(): Promise<boolean | string>;
  /** For a refusal that she reads in another way than as a toast with the service's words. */
  onRefusal?(words: string, data: Data): void;
  /** It wasn't done: it failed or was refused. Also hears of an error thrown in `onAnswer`. */
  onFailure?(failure: Failure | string): void;
  /**
   * What she reads when it fails, in place of the gateway's sentence. Null: nothing, as for a heart,
   * a receipt, or where `onFailure` says it in another way.
   */
  failureText?: string | null;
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
 * The way in which a screen sends what she asked for: one request at a time, each outcome told once,
 * and nothing at all for an answer that comes after she signed out. Each method tells whether the
 * request left.
 */
export class Sender {
  /** Observable. Set before any redraw, and free again by the time a callback runs. */
  isBusy = false;
  /** Another one each time her screen opens, and none once it has closed. */
  private visit: object | null = {};
  /** Nobody could tell whether the last request was done, so the next tap asks that first. */
  private isInDoubt = false;

  constructor() {
    makeObservable<Sender, 'visit'>(this, { isBusy: observable, visit: observable.ref });
  }

  /** Whether the screen still stands. `useSender` keeps it. */
  get isOpen() {
    return !!this.visit;
  }

  set isOpen(isOpen: boolean) {
    if (isOpen !== this.isOpen) this.visit = isOpen ? {} : null;
  }

  mutate<Data, Variables extends object, Sent extends NoInfer<Variables>>(
    document: TadaDocumentNode<Data, Variables>,
    variables: Sent & NothingElse<Sent, Variables>,
    sending?: Sending<NoInfer<Data>>,
  ): boolean {
    return this.send<Data, string>(
      (answer, fail) => Mutate(document, variables, ({ data }) => answer(data), fail),
      sending,
      (data) => refusalIn(data ?? {}),
    );
  }

  query<Data, Variables extends object, Sent extends NoInfer<Variables>>(
    document: TadaDocumentNode<Data, Variables>,
    variables: Sent & NothingElse<Sent, Variables>,
    sending?: Sending<NoInfer<Data>>,
  ): boolean {
    return this.send<Data, string>(
      (answer, fail) => QNetwork(document, variables, ({ data }) => answer(data), fail),
      sending,
    );
  }

  /** For several steps, one after the other. The first that rejects ends them. */
  run<Data>(steps: () => Promise<Data>, sending?: Sending<NoInfer<Data>>): boolean {
    return this.send<Data>((answer, fail) => steps().then(answer, fail), sending);
  }

  /**
   * For what is done: tells her once `isShown`, so that the screen she comes to says the same. It's busy
   * until then, but neither for long nor once she has left.
   */
  tellOnce(isShown: () => boolean, tell: () => void): void {
    this.send<void>(
      (answer) => {
        when(() => !this.visit || isShown(), answer, { timeout: NEWS_MS, onError: () => answer() });
      },
      { onDone: tell },
    );
  }

  /** For any other request, such as a `POST`. */
  send<Data, Failure = string>(
    request: (answer: (data: Data) => void, fail: (failure: Failure | string) => void) => void,
    sending: Sending<Data, Failure> = {},
    readRefusal?: (data: Data) => string | undefined,
  ): boolean {
    const { lastLook, onAnswer, onDone, isDone, onRefusal, onFailure, failureText, everyTap } =
      sending;
    if (this.isBusy && !everyTap) return false;
    const isSameSession = watchSession();
    const free = everyTap ? () => {} : this.hold();
    let isOver = false;
    let isAnswered = false;
    let timer: ReturnType<typeof setTimeout>;

    // Whatever waits for it to be free finds its end told.
    const end = (tell: () => void) =>
      runInAction(() => {
        free();
        clearTimeout(timer);
        if (isOver) return;
        isOver = true;
        if (isSameSession()) tell();
      });
    const succeed = (hearAnswer?: () => void) =>
      end(() => {
        hearAnswer?.();
        onDone?.();
      });
    const fail = (failure: Failure | string, text = failureText) =>
      end(() => {
        if (failureText !== null) tellFailure(text ?? failure);
        onFailure?.(failure);
      });
    const refuse = (words: string, data: Data) =>
      end(() => {
        if (onRefusal) onRefusal(words, data);
        else if (failureText !== null) tellFailure(words || failureText);
        onFailure?.(words);
      });

    /** Only the service knows what became of a request without a good answer. */
    const judge = async (otherwise: () => void) => {
      const verdict = isDone && (await findOut(isDone));
      this.isInDoubt = !!isDone && verdict === undefined;
      callSafely(() => {
        if (verdict === true) succeed();
        // Its own text would say that it has failed, which nobody knows.
        else if (this.isInDoubt) fail(NETWORK_MESSAGE, NETWORK_MESSAGE);
        else if (verdict) fail(verdict, verdict);
        else otherwise();
      });
    };
    const leave = () => {
      timer = setTimeout(() => (isDone ? judge(() => fail(NETWORK_MESSAGE)) : free()), WAIT_MS);
      request(
        (data) => {
          isAnswered = true;
          const words = readRefusal?.(data);
          if (words === undefined) succeed(() => onAnswer?.(data));
          else if (isDone) judge(() => refuse(words, data));
          else refuse(words, data);
        },
        (failure) => {
          // An error thrown in a callback is no text for her.
          if (isAnswered) onFailure?.(failure);
          else if (isDone) judge(() => fail(failure));
          else fail(failure);
        },
      );
    };
    const look = async ({ read, seen = read(), askAgain }: LastLook) => {
      const { visit } = this;
      const isAsked = await findOut(() => askAgain().then(() => true));
      callSafely(() => {
        if (!isSameSession() || !visit || this.visit !== visit) end(() => onFailure?.(OUTDATED));
        else if (!isAsked) fail(NETWORK_MESSAGE, NETWORK_MESSAGE);
        else if (isEqual(seen, read())) leave();
        else fail(OUTDATED, OUTDATED);
      });
    };
    const start = () => (lastLook ? look(lastLook) : leave());

    if (this.isInDoubt && isDone) judge(start);
    else start();
    return true;
  }

  /** The returned function works once, so that a late end never frees a later request. */
  private hold() {
    let isHeld = true;
    this.isBusy = true;
    return () => {
      if (isHeld) this.isBusy = false;
      isHeld = false;
    };
  }
}
