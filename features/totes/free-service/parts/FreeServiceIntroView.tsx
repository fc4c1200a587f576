/*
 * Lays out the introduction as one scrolling column: a video and below it tall pictures, with the
 * controls placed over them. `Sheet` gives each picture its scaled height and takes the controls
 * as children. The view keeps no state: taps go to the two callbacks, and the flags choose the
 * first picture and the line above the button.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/common/ui/buttons/Button';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { toteLook } from '../../parts/toteLook';
import { IntroVideo } from './IntroVideo';

/**
 * `hasContract` changes just the text of the offer. The button calls the same callback either way,
 * and the caller decides what happens.
 */
interface Props {
  isLight: boolean;
  hasContract: boolean;
  openFreeServiceClick(): void;
  openClothesCleanFlow(): void;
}

/** Explains the free selection in long pictures, which leave room for what lies over them. */
export function FreeServiceIntroView({ isLight, hasContract, ...actions }: Props) {
  const description = isLight
    ? require('@/assets/images/free_service/description_light.webp')
    : require('@/assets/images/free_service/description.webp');
  // One element, used over two of the pictures. React mounts it separately in each, and a change
  // here shows in both.
  const offer = (
    <View style={styles.offer}>
      <Text style={toteLook.note}>
        {hasContract ? '自动续费会员可免费开通raz服务' : '开通自动续费，免费享raz特权，可随时取消'}
      </Text>
      <Button
        title="免费开通"
        isBold
        style={styles.button}
        onPress={actions.openFreeServiceClick}
      />
    </View>
  );

  return (
    <ScrollView testID="free-service-intro" showsVerticalScrollIndicator={false}>
      <IntroVideo />
      <Sheet title="什么是raz" source={description} height={776}>
        {offer}
      </Sheet>
      <Sheet
        title="怎么使用"
        source={require('@/assets/images/free_service/usage.webp')}
        height={762}
      />
      <Sheet
        title="适用场合"
        source={require('@/assets/images/free_service/experience.webp')}
        height={737}
      >
        {offer}
      </Sheet>
      <Sheet
        title="常见问题"
        source={require('@/assets/images/free_service/faq1.webp')}
        height={634}
      >
        <Touchable
          aria-label="查看衣服清洗流程"
          style={styles.strip}
          onPress={() => actions.openClothesCleanFlow()}
        />
      </Sheet>
      <Sheet
        title="更多问题"
        source={require('@/assets/images/free_service/faq2.webp')}
        height={884}
      />
    </ScrollView>
  );
}

/**
 * `source` is the number that `require` gives for a bundled image. `height` is the unscaled one;
 * `Sheet` scales it.
 */
type SheetProps = PropsWithChildren<{ title: string; source: number; height: number }>;

/**
 * `source` and the children reach AppImage through `props`, so the controls lie inside the picture
 * and are placed from its edges. The title is handed on as the description.
 */
function Sheet({ title, height, ...props }: SheetProps) {
  return (
    <AppImage {...props} useRNImage description={title} style={{ height: scaleSize(height) }} />
  );
}

/**
 * These offsets are scaled like the picture heights, so they keep their place at any screen width.
 * The strip starts at 594 in a picture 634 high and so covers its last 40, from 70 to the right
 * edge. A picture with another layout needs new numbers here.
 */
const styles = StyleSheet.create({
  offer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: scaleSize(40),
    alignItems: 'center',
    gap: 10,
  },
  button: { width: scaleSize(303), height: scaleSize(44) },
  strip: { position: 'absolute', top: scaleSize(594), left: scaleSize(70), right: 0, bottom: 0 },
});
