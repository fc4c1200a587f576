/*
 * Shows the address for a parcel that she sends herself, with a button that copies it and reports
 * the outcome in a toast.
 */
import { StyleSheet, View } from 'react-native';
import { copyText } from '@/common/copyText';
import { space } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { toteLook } from '../../parts/toteLook';
import { returnLook } from './returnLook';

async function copy(address: string) {
  // The result of `copyText` decides the toast, so a failed copy is reported too and she doesn't
  // paste something old unawares.
  if (await copyText(address)) rootStores.appStore.showToast('复制成功', 'success');
  else rootStores.appStore.showToast('复制失败', 'error');
}

/** Where a parcel of her own goes. */
export function ReturnAddress({ address }: { address: Maybe<string> }) {
  // With a null or empty address the heading stays, but the copy button is left out, as there is
  // nothing to copy.
  return (
    <View style={returnLook.section}>
      <Text style={toteLook.title}>寄回地址</Text>
      <View style={[toteLook.row, styles.row]}>
        <Text style={[toteLook.note, toteLook.fill]}>{address}</Text>
        {!!address && <SmallButton title="复制" onPress={() => copy(address)} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.large },
});
