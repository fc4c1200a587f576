/*
 * Puts a title, the size chips and the fit message into one section. It keeps no choice of its
 * own: the selected size comes in and a tap goes out, so the chips and the message speak of the
 * same size.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import type { ProductSize } from '../CartProduct';
import { type FitMessageProps, FitMessageView } from './FitMessageView';
import { SizeSelector } from './SizeSelector';

interface Props<Item> extends FitMessageProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  data: Maybe<readonly Item[]>;
  isAccessory?: Maybe<boolean>;
  /**
   * The fit message needs this to be true and the product to be no accessory. Otherwise a
   * `lockMessage` stays hidden as well.
   */
  hasStylesForRecommend?: boolean;
  didSelectedItem(productSize: Item): void;
}

/**
 * `Item` carries the caller's own size type through the chips, so `didSelectedItem` gets back the
 * full item with any extra fields.
 */
export function ConfirmSizeSection<Item extends ProductSize>({
  title = '确认尺码',
  titleStyle,
  data,
  isAccessory,
  hasStylesForRecommend,
  didSelectedItem,
  ...fit
}: Props<Item>) {
  return (
    <View style={styles.section}>
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      <SizeSelector
        data={data}
        selectedSize={fit.selectedSize}
        recommendedSize={fit.recommendedSize}
        didSelectedItem={didSelectedItem}
      />
      {!isAccessory && hasStylesForRecommend && <FitMessageView {...fit} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: space.medium, paddingTop: space.small, paddingBottom: 20 },
  title: { marginBottom: 14, fontSize: fontSize.body, fontWeight: '700', color: colors.text },
});
