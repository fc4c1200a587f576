/*
 * Renders the screens for adding and editing an address, which are one form with different titles
 * and an optional delete button. The form holds no state: values come from the caller's draft,
 * each edit goes back through onChange, and the new draft comes down again. Confirming checks the
 * draft first and reaches the caller only if no fault is found.
 */
import { StyleSheet } from 'react-native';
import { colors, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { Icon } from '@/common/ui/pictures/Icon';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import { type AddressDraft, findAddressFault } from './addressForm';
import { ShippingAddressInfoItem } from './ShippingAddressInfoItem';

interface FormProps {
  draft: AddressDraft;
  /**
   * Gets only the field that changed, so the caller has to merge it into the draft and keep the
   * rest.
   */
  onChange(changes: Partial<AddressDraft>): void;
  showPicker(): void;
  /** Called once the form is valid. */
  confirmButton(): void;
}

export const AddShippingAddress = (props: FormProps) => (
  <AddressForm {...props} heading="新增地址" buttonTitle="确认添加" />
);

/**
 * The delete button appears because deleteAddress is passed; AddShippingAddress has no such prop
 * in its type.
 */
export const EditShippingAddress = (props: FormProps & { deleteAddress(): void }) => (
  <AddressForm {...props} heading="编辑地址" buttonTitle="确认修改" />
);

type Props = FormProps & { heading: string; buttonTitle: string; deleteAddress?(): void };

function AddressForm({ draft, onChange, deleteAddress, ...props }: Props) {
  function confirm() {
    keyboard.dismiss();
    // Only the first fault comes back, so with both name and telephone empty she is told about the
    // name alone.
    const fault = findAddressFault(draft);
    if (!fault) return props.confirmButton();
    // The draft stays as it is, and she can go on editing after closing the alert.
    rootStores.modalStore.show(<CustomAlertView message={fault} cancel={{ title: '确定' }} />);
  }

  // Region is left out because it is a list set through the picker, not typed text.
  const field = (name: Exclude<keyof AddressDraft, 'region'>) => ({
    textContent: draft[name],
    // The computed key makes typing in the name row send { fullName: text }.
    getInputValue: (text: string) => onChange({ [name]: text }),
  });

  return (
    <TitledScreen hasBottomLine={false}>
      <AboveKeyboard style={styles.fill}>
        <FormScrollView contentContainerStyle={styles.content}>
          <Text role="heading" style={styles.heading}>
            {props.heading}
          </Text>
          <ShippingAddressInfoItem
            categoryTitle="收货人"
            placeholder="请填写真实姓名"
            {...field('fullName')}
          />
          <ShippingAddressInfoItem categoryTitle="手机号码" isTelephone {...field('telephone')} />
          <ShippingAddressInfoItem
            categoryTitle="所在地区"
            isAreaPicker
            selectedValue={draft.region}
            showPicker={props.showPicker}
          />
          <ShippingAddressInfoItem categoryTitle="详细地址" isLong {...field('street')} />
        </FormScrollView>
        <ActionBar>
          {deleteAddress && (
            <ActionButton
              title="删除"
              isOutlined
              before={<Icon name="trash" size={16} color={colors.textSoft} />}
              style={styles.delete}
              onPress={deleteAddress}
            />
          )}
          <ActionButton title={props.buttonTitle} style={styles.confirm} onPress={confirm} />
        </ActionBar>
      </AboveKeyboard>
    </TitledScreen>
  );
}

/**
 * The buttons share the spare width 3 to 7; without a delete button, confirm takes all of it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: space.large },
  heading: { marginVertical: space.medium, fontSize: 24, fontWeight: '700', color: colors.text },
  delete: { flexGrow: 3 },
  confirm: { flexGrow: 7 },
});
