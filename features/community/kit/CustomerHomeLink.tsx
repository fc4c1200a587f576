/*
 * Wraps its children in a touchable that pushes a customer's home, or in a plain view when there
 * is nothing to open. The navigation comes from the context, and `isCurrentCustomer` picks between
 * her own home and another's.
 */
import { NavigationContext, StackActions } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/ui/buttons/Touchable';
import type { Maybe } from '@/stores/records';
import { isCurrentCustomer } from './isCurrentCustomer';

interface Props {
  customer: Maybe<{ id?: Maybe<string | number>; avatar?: Maybe<string> }>;
  wrapperStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  children: ReactNode;
}

/** Leads to an author's home. */
export function CustomerHomeLink({ customer, wrapperStyle, disabled, children }: Props) {
  // The modal layer and the panel lie outside of any screen.
  const navigation = use(NavigationContext);
  // Both branches take the same wrapper style, so switching the link off keeps the layout. An id
  // of 0 or an empty one counts as missing.
  if (disabled || !customer?.id || !navigation) return <View style={wrapperStyle}>{children}</View>;

  // Goes with the other customer's home; her own is pushed without params.
  const params = { avatarUrl: customer.avatar, customerId: customer.id };
  const openHome = () =>
    navigation.dispatch(
      isCurrentCustomer(customer)
        ? StackActions.push('CurrentCustomerHome')
        : StackActions.push('OtherCustomerHome', params),
    );

  return (
    <Touchable testID="author-link" style={wrapperStyle} onPress={openHome}>
      {children}
    </Touchable>
  );
}
