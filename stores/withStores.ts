import { inject, observer } from 'mobx-react';
import type { ComponentType, FunctionComponent } from 'react';
import type { RootStores } from './index';

/**
 * Hands the named stores to a view as props and redraws it when a field that it read changes.
 * Unlike plain `inject`, the result doesn't ask its parent for the stores.
 */
export const withStores =
  <Key extends keyof RootStores>(...keys: Key[]) =>
  <Props extends Pick<RootStores, Key>>(View: ComponentType<Props>) =>
    inject(...keys)(observer(View)) as unknown as FunctionComponent<Omit<Props, Key>>;
