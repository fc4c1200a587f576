import { makeAutoObservable } from 'mobx';

/**
 *     visitor ── begin ──► signingIn ── confirm ──► current ── expire ──► ended
 *
 * From "ended" the same customer may sign in again. `leave` announces an end that is wanted, `end`
 * makes a visitor of whoever it was. "saved" is what the device remembers, before the service has
 * confirmed her in this run.
 */
type State = 'visitor' | 'signingIn' | 'saved' | 'current' | 'ended' | 'leaving';

/** Who she is. Nothing else says so, and nobody else changes it. */
class Session {
  state: State = 'visitor';
  /** Null exactly while nobody is signed in. Kept while her ended session is renewed. */
  customerId: string | null = null;
  /**
   * Counts up whenever another may stand before the screen. What belongs to an earlier person is
   * gone: her stores, her screens and dialogs, and the outcome of whatever she has asked for.
   */
  person = 0;
  /** The customer whose screens these may be, also after her session. */
  private owner: string | null = null;
  /** Counts up with each new cookie: an answer to an earlier one says nothing about this one. */
  login = 0;
  /** Counts up whenever she goes on after she was a visitor to the service. */
  renewals = 0;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** A visitor, or a customer whom the service knows no longer or not yet. */
  get needsSignIn(): boolean {
    return this.state !== 'saved' && this.state !== 'current';
  }

  /** From the device. */
  restore(customerId: string | null): void {
    this.customerId = customerId;
    this.owner = customerId;
    this.state = customerId ? 'saved' : 'visitor';
  }

  /** The service has let somebody in, and its answer will say whom. */
  begin(): void {
    this.login += 1;
    this.state = 'signingIn';
  }

  /** The service has named her. Another customer's record is forgotten before. */
  confirm(customerId: string): void {
    if (this.owner && this.owner !== customerId) this.person += 1;
    else if (this.customerId && this.state === 'signingIn') this.renewals += 1;
    this.owner = customerId;
    this.customerId = customerId;
    this.state = 'current';
  }

  /** The jar had lost her cookie, and has it back. */
  regain(): void {
    this.login += 1;
    this.renewals += 1;
  }

  /** The new cookie names nobody. */
  refuse(): void {
    this.state = this.customerId ? 'ended' : 'visitor';
  }

  /** The service no longer knows her. Tells whether that is new. */
  expire(): boolean {
    const isNew = this.state === 'saved' || this.state === 'current';
    if (isNew) this.state = 'ended';
    return isNew;
  }

  /** She is about to end it herself, so that nobody takes it for an expiry. */
  leave(): void {
    this.state = 'leaving';
  }

  /** `staysOpen`: the screens show nothing of hers, and she goes on as a visitor where she is. */
  end(staysOpen = false): void {
    this.customerId = null;
    this.state = 'visitor';
    this.login += 1;
    if (staysOpen) return;
    this.owner = null;
    this.person += 1;
  }
}

export const session = new Session();
