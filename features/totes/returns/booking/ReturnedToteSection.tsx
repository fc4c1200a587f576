/*
 * Shows the tote that is to go back, with a hint on reusing its packaging above a grid of its
 * products. It keeps no state and passes the tote on to the grid unchanged. The gap below the
 * section belongs to the same fragment, so a parent that leaves this component out loses the gap
 * with it.
 */
import { StyleSheet, View } from 'react-native';
import { radius } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { toteLook } from '../../parts/toteLook';
import { returnLook } from '../parts/returnLook';
import { ToteReturnProductGrid } from '../parts/returnPictures';

export function ReturnedToteSection({ tote }: { tote: CurrentTote }) {
  return (
    <>
      <View style={returnLook.section}>
        <Text style={returnLook.heading}>待归还衣箱</Text>
        <View style={[toteLook.row, styles.note]}>
          <AppImage
            source={require('@/assets/images/returns/recycle.svg')}
            description=""
            style={styles.icon}
          />
          <Text style={[toteLook.note, toteLook.fill, styles.green]}>
            衣箱材料可回收，将衣服放回衣箱归还较为环保哦～
          </Text>
        </View>
        <ToteReturnProductGrid tote={tote} />
      </View>
      <View style={returnLook.gap} />
    </>
  );
}

const styles = StyleSheet.create({
  note: { gap: 6, padding: 8, borderRadius: radius.medium, backgroundColor: '#f0f8f2' },
  icon: { width: 16, height: 16 },
  green: { color: '#4f9d69' },
});
