export interface StandInCall {
  /** The name under which the module is exported: "push", "analytics" … */
  sdk: string;
  method: string;
  args: unknown[];
}

type StandInSwitch =
  | 'weChatInstalled'
  | 'oneClickSupported'
  | 'notificationsOff'
  /** A payment app answers only after the app is in front again, or not at all. */
  | 'paymentAnswersLate'
  | 'paymentNeverAnswers';

/** The oldest calls go when there are more, as every scroll of a list adds some. */
const MAX_CALLS = 2000;

const nextAnswers = new Map<string, (() => unknown)[]>();
const listeners = new Set<{ topic: string; listener: (payload: never) => void }>();
/** Serves where there is no `localStorage`: in plain Node. */
const switchesInMemory = new Set<StandInSwitch>();

const storage = () => globalThis.window?.localStorage;

function queueAnswer(sdk: string, method: string, answer: () => unknown) {
  const topic = `${sdk}.${method}`;
  nextAnswers.set(topic, [...(nextAnswers.get(topic) ?? []), answer]);
}

/**
 * What plays the vendor SDKs and device facilities in a browser. Tests and developers read and
 * steer it as `window.standIns`.
 */
export const standIns = {
  calls: [] as StandInCall[],
  /** Whether a stand-in plays another app that has taken over the screen. */
  isAway: false,

  /** Sets the answer of one coming call; several wait in line. A promise answers when it settles. */
  answerNext(sdk: string, method: string, value: unknown) {
    queueAnswer(sdk, method, () => value);
  },

  failNext(sdk: string, method: string, failure: unknown = new Error('failed')) {
    queueAnswer(sdk, method, () => Promise.reject(failure));
  },

  emit(sdk: string, event: string, payload?: unknown) {
    for (const { topic, listener } of [...listeners]) {
      if (topic === `${sdk}.${event}`) listener(payload as never);
    }
  },

  /** Outlives a reload. Before the app starts: `localStorage['standIns.weChatInstalled'] = 'true'`. */
  setSwitch(name: StandInSwitch, isOn: boolean) {
    storage()?.setItem(`standIns.${name}`, String(isOn));
    if (isOn) switchesInMemory.add(name);
    else switchesInMemory.delete(name);
  },

  isOn(name: StandInSwitch): boolean {
    const saved = storage();
    return saved ? saved.getItem(`standIns.${name}`) === 'true' : switchesInMemory.has(name);
  },

  leaveApp() {
    standIns.isAway = true;
    standIns.emit('appState', 'change');
  },

  returnToApp() {
    standIns.isAway = false;
    standIns.emit('appState', 'change');
  },

  /** Forgets the calls and the answers that still wait. */
  reset() {
    standIns.calls.length = 0;
    nextAnswers.clear();
  },

  // The rest is for the stand-ins themselves.

  record(sdk: string, method: string, args: unknown[]) {
    if (standIns.calls.push({ sdk, method, args }) > MAX_CALLS) standIns.calls.shift();
  },

  /** Records the call and returns the answer that was set for it, else the usual one. */
  async answer<Answer>(
    call: StandInCall,
    usualAnswer: () => Answer | Promise<Answer>,
  ): Promise<Answer> {
    standIns.record(call.sdk, call.method, call.args);
    const next = nextAnswers.get(`${call.sdk}.${call.method}`)?.shift();
    return next ? (next() as Answer) : usualAnswer();
  },

  listen<Payload>(sdk: string, event: string, listener: (payload: Payload) => void) {
    const entry = { topic: `${sdk}.${event}`, listener };
    listeners.add(entry);
    return () => void listeners.delete(entry);
  },
};

declare global {
  interface Window {
    standIns: typeof standIns;
  }
}

// Phones have a `window` too, but no document.
if (typeof document !== 'undefined') window.standIns = standIns;
