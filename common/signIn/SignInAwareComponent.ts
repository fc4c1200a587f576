import { Component } from 'react';
import { rootStores } from '@/stores';
import { watchSignIn } from './watchSignIn';

/** What `useSignInChange` does, for a screen that is a class. */
export abstract class SignInAwareComponent<Props = object, State = object> extends Component<
  Props,
  State
> {
  private readonly __dispose__ = watchSignIn(rootStores.currentCustomerStore, () => this);

  abstract onSignIn(): void;

  onSignOut() {}

  /** A subclass that has its own must call this one. */
  override componentWillUnmount() {
    this.__dispose__();
  }
}
