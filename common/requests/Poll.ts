import { useEffect, useState } from 'react';
import { callbackErrors } from '@/api/callbackErrors';
import { callSafely } from '@/api/failures';
import { watchSession } from './watchSession';

export interface PollRules<Data> {
  /** One round, usually `() => ask(document, variables)`. */
  ask(): Promise<Data>;
  /** Rounds count from 1. */
  onAnswer(data: Data, round: number): 'done' | 'again';
  /** Without it, or when it says nothing, the poll goes on. */
  onFailure?(message: string, round: number): 'done' | 'again' | undefined;
  /** Before the first round. Without it that round leaves at once. */
  firstWaitMs?: number;
  /** After an answer. Without it, the poll asks ever less often. */
  waitMs?: number;
  /** The same as after an answer, unless given. */
  waitAfterFailureMs?: number;
  /** The most rounds, failed ones included. */
  limit?: number;
  /** The last round has ended, and was not "done". */
  onLimit?(): void;
  /** What it asks for isn't hers alone: a sign-out doesn't end it. */
  outlivesSession?: boolean;
}

const LONGEST_WAIT_S = 8;

const everLessOften = (round: number) => Math.min(round, LONGEST_WAIT_S) * 1000;

/** Polls without a limit whose last round has failed, each with the start of its next round. */
const failed = new Map<Poll, () => void>();

/** She is back, on a screen, in the app or online: what has failed is asked again at once. */
export function retryFailedPolls() {
  for (const playNext of [...failed.values()]) playNext();
}

/** Asks round after round, never two at once. After a stop or a sign-out a late answer does nothing. */
export class Poll {
  private run: { timer?: ReturnType<typeof setTimeout> } | null = null;

  get isRunning(): boolean {
    return this.run !== null;
  }

  /** Takes the place of a run under way. */
  start<Data>(rules: PollRules<Data>): void {
    const { firstWaitMs, waitMs, waitAfterFailureMs = waitMs, limit, outlivesSession } = rules;
    this.stop();
    const run: NonNullable<Poll['run']> = {};
    const isSameSession = watchSession();
    this.run = run;

    const goesOn = () => {
      if (this.run === run && !outlivesSession && !isSameSession()) this.stop();
      return this.run === run;
    };

    const judge = (round: number, hasFailed: boolean, verdict: () => string | undefined) => {
      if (!goesOn()) return;
      let isDone = false;
      callSafely(() => {
        isDone = verdict() === 'done';
      });
      // The verdict may have stopped this run, or started another.
      if (!goesOn()) return;
      if (isDone || round === limit) {
        this.stop();
        if (!isDone) callSafely(() => rules.onLimit?.());
        return;
      }
      const wait = hasFailed ? waitAfterFailureMs : waitMs;
      const playNext = () => play(round + 1);
      run.timer = setTimeout(playNext, wait ?? everLessOften(round));
      if (hasFailed && !limit) failed.set(this, playNext);
    };

    const play = (round: number) => {
      if (!goesOn()) return;
      clearTimeout(run.timer);
      failed.delete(this);
      rules.ask().then(
        (data) => judge(round, false, () => rules.onAnswer(data, round)),
        (failure) => {
          // The gateway's failures are texts, and it has logged them.
          if (failure instanceof Error) callbackErrors.report(failure);
          const message = typeof failure === 'string' ? failure : '';
          judge(round, true, () => rules.onFailure?.(message, round));
        },
      );
    };

    if (firstWaitMs) run.timer = setTimeout(() => play(1), firstWaitMs);
    else play(1);
  }

  stop(): void {
    clearTimeout(this.run?.timer);
    failed.delete(this);
    this.run = null;
  }
}

/** A poll that stops when this view goes. */
export function usePoll(): Poll {
  const [poll] = useState(() => new Poll());
  useEffect(() => () => poll.stop(), [poll]);
  return poll;
}
