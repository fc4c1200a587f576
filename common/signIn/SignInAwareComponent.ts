import { intercept } from 'mobx';
import { Component } from 'react';
import type { RootStores } from '../../stores';

/**
 * The base of screens that reload when a customer signs in or out. The handlers run before the new
 * `id` is stored: it, and the fields that the store assigns after it, still hold the old values.
 */
export abstract class SignInAwareComponent<
  Props extends Pick<RootStores, 'currentCustomerStore'>,
  State = object,
> extends Component<Props, State> {
  private readonly __dispose__ = intercept(this.props.currentCustomerStore, 'id', (change) => {
    const id = change.newValue || null;
    if (id !== (this.props.currentCustomerStore.id || null)) {
      try {
        if (id) this.onSignIn();
        else this.onSignOut();
      } catch (error) {
        // One screen's fault must not abort the customer's update half-way.
        console.error(error);
      }
    }
    return change;
  });

  abstract onSignIn(): void;

  onSignOut() {}

  /** A subclass that has its own must call this one. */
  override componentWillUnmount() {
    this.__dispose__();
  }
}
