import { Component } from 'react';
import type { RootStores } from '@/stores';
import { watchSignIn } from './watchSignIn';

/** What `useSignInChange` does, for a screen that is a class. */
export abstract class SignInAwareComponent<
  Props extends Pick<RootStores, 'currentCustomerStore'>,
  State = object,
> extends Component<Props, State> {
  private readonly __dispose__ = watchSignIn(this.props.currentCustomerStore, () => this);

  abstract onSignIn(): void;

  onSignOut() {}

  /** A subclass that has its own must call this one. */
  override componentWillUnmount() {
    this.__dispose__();
  }
}
