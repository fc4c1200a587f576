/*
 * Lists the customer's complete addresses and lets her select, edit or add one. A selection is
 * settled here, while adding and editing go to `EditAndAddShippingAddress`, which receives the
 * caller's callbacks under its own parameter names. The component observes the store, so the list
 * follows changes made in that form without a result being handed back.
 */
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, fontSize, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';
import { ShippingAddressList } from '../kit/addresses/ShippingAddressList';
import { isCompleteAddress } from '../kit/addresses/shippingAddressFilter';
import { hasMoved } from './addressEntries';

export default observer(function ShippingAddressContainer({
  navigation,
  route,
}: ScreenProps<'ShippingAddress'>) {
  const { currentCustomerStore: customer } = rootStores;
  const { isSelectAddress, selectAddress, onConfirmAdd, resetReturnTime } = route.params ?? {};
  const addresses = customer.localShippingAddresses;

  // The order matters. The old selection is read and compared before the store changes, and
  // `selectAddress` runs last, when the store has been given the new one. Going from 深圳市 to 广州市
  // counts as a move although the province is the same; another street in 深圳市 does not. With
  // nothing selected before, `resetReturnTime` is not called.
  function select(address: LocalShippingAddress) {
    const selected = addresses.find(({ isSelected }) => isSelected);
    if (selected && hasMoved(selected, address)) resetReturnTime?.();
    customer.selectShippingAddress({ ...address, country: 'CN' });
    navigation.goBack();
    selectAddress?.();
  }

  // The form calls `cityChange` only when the edited address is the selected one and moves to
  // another city or province. So editing an unselected address leaves the return time alone.
  const edit = (mark?: string) =>
    navigation.push('EditAndAddShippingAddress', {
      edit: true,
      mark,
      cityChange: resetReturnTime,
      updateCurrentAddress: selectAddress,
    });

  // Nothing opens unless `requireSignIn` lets her through. The form stores the new address as the
  // selected one, through the default in `toEntry`, and then runs `onConfirmAdd`.
  function add() {
    if (!requireSignIn()) return;
    navigation.push('EditAndAddShippingAddress', { edit: false, onConfirmAdd });
  }

  // The list and the empty notice use the same test. A book that holds just one incomplete address
  // therefore shows the notice and not a blank page.
  return (
    <TitledScreen hasBottomLine={false}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.heading}>
          我的地址
        </Text>
        {addresses.map(
          (address) =>
            isCompleteAddress(address) && (
              <ShippingAddressList
                key={address.mark}
                shippingAddress={address}
                isSelected={address.isSelected}
                isSelectAddress={isSelectAddress}
                selectAddress={select}
                editAddress={edit}
              />
            ),
        )}
        {!addresses.some(isCompleteAddress) && (
          <View style={styles.empty}>
            <AppImage
              source={require('@/assets/images/tote_cart/no_address.svg')}
              description=""
              style={styles.van}
            />
            <Text style={styles.none}>暂无地址</Text>
          </View>
        )}
      </ScrollView>
      <ActionBar>
        <ActionButton
          title="新增地址"
          before={<Icon name="plus" size={16} color={colors.white} />}
          onPress={add}
        />
      </ActionBar>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.large, paddingBottom: space.large },
  heading: { marginVertical: space.medium, fontSize: 24, fontWeight: '700', color: colors.text },
  empty: { alignItems: 'center', gap: space.medium, marginTop: 110 },
  van: { width: 180, height: 120 },
  none: { fontSize: fontSize.body, color: colors.textFaint },
});
