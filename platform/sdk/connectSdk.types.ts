interface Operation {
  /** Where the native method has another name; null where a platform has no such method. */
  nativeName?: { ios?: string | null; android?: string | null };
}

export interface Command<Args extends unknown[]> extends Operation {
  /** What a phone does instead when its shell lacks the operation. */
  unavailable?: (...args: Args) => unknown;
}

export interface Query<Args extends unknown[], Answer> extends Operation {
  /** The native method takes a callback as its last argument instead of returning the answer. */
  byCallback?: boolean;
  /** The answer on a phone whose shell lacks the operation. */
  unavailable: Answer;
  /** The usual answer in a browser; `unavailable` when not given. */
  standIn?: (...args: Args) => Answer | Promise<Answer>;
}

/**
 * Makes the operations of one SDK. None of them ever throws. `Args` has no optional members: Android
 * refuses a call with fewer parameters than the native method has.
 */
interface Sdk {
  /** An operation whose outcome nobody waits for: its first failure is reported. */
  command<Args extends unknown[] = []>(
    method: string,
    options?: Command<Args>,
  ): (...args: Args) => void;
  /** An operation that answers. It rejects when the SDK itself fails. */
  query<Args extends unknown[], Answer>(
    method: string,
    options: Query<Args, Answer>,
  ): (...args: Args) => Promise<Answer>;
  /** A way to listen to an event, which returns the remover. */
  event<Payload>(name: string): (listener: (payload: Payload) => void) => () => void;
}

/** `name` is the SDK's name among the browser's stand-ins, `nativeModule` the one in the shell. */
export type ConnectSdk = (name: string, nativeModule: string) => Sdk;
