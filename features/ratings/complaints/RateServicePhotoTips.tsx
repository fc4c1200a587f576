/*
 * Shows two example pictures, a whole view and a close-up, with advice on how to take such photos.
 * It keeps no state and leaves through onBack, which brings back the complaint form.
 */
import { StyleSheet, View } from 'react-native';
import { radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { look } from '../parts/look';
import { SheetTitle } from './Sheet';

/**
 * The order within an entry is picture, caption, note, as the rendering takes them apart by
 * position. The caption is also the React key, so no two may be equal. Each require needs a
 * literal path, because the bundler resolves it at build time.
 */
const EXAMPLES = [
  [require('@/assets/images/rating/example_whole.svg'), '整体照', '拍摄服饰整体\n并指出问题区域'],
  [require('@/assets/images/rating/example_detail.svg'), '局部照', '拍摄服饰局部\n并展示质量情况'],
];

export function RateServicePhotoTips({ onBack }: { onBack(): void }) {
  return (
    <>
      <SheetTitle title="图片示例" sign="chevron-down" onPress={onBack} />
      <Text style={[look.note, styles.note]}>* 以纽扣脱落为例</Text>
      <View style={styles.examples}>
        {EXAMPLES.map(([picture, caption, note]) => (
          <View key={caption} style={styles.example}>
            <AppImage source={picture} style={styles.picture} />
            <Text style={look.title}>{caption}</Text>
            <Text style={[look.note, look.centred]}>{note}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  note: { marginHorizontal: space.medium },
  examples: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: space.medium,
    paddingBottom: 40,
  },
  example: { alignItems: 'center', gap: 8 },
  picture: { width: scaleSize(158), height: scaleSize(158), borderRadius: radius.medium },
});
