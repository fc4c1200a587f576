/*
 * Shows a fixed guide to sending a tote back through a parcel locker: a text to follow, a heading
 * and a long picture of the steps. It takes no tote and sends nothing.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { toteLook } from '../parts/toteLook';
import { returnLook } from './parts/returnLook';

export default function HiveBoxContainer() {
  return (
    <TitledScreen title="丰巢智能柜寄回" hasBottomLine={false}>
      <ScrollView>
        <View style={styles.head}>
          <Text style={[toteLook.greyBox, toteLook.note]}>
            使用丰巢智能柜自助寄回，无需承担快递费。复制衣箱寄回地址，在丰巢公众号自助下单，粘贴衣箱寄回地址，快递服务选择“顺丰揽件”，付款方式选择“到付”。
          </Text>
          <Text style={returnLook.heading}>丰巢智能柜寄回衣箱指南</Text>
        </View>
        <AppImage
          source={require('@/assets/images/returns/hive_guide.webp')}
          description="丰巢寄回步骤"
          style={styles.guide}
        />
      </ScrollView>
    </TitledScreen>
  );
}

/**
 * The side padding belongs to the head alone, so the picture keeps its full width. Both of the
 * picture's sides go through scaleSize, to keep its proportions.
 */
const styles = StyleSheet.create({
  head: { gap: 24, paddingHorizontal: scaleSize(20), paddingVertical: 8 },
  guide: { width: scaleSize(375), height: scaleSize(537) },
});
