/*
 * Shows a short text on how the selected size fits, with the recommended size before it if there
 * is one, or nothing at all.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { getFitMessage } from '@/stores/product/getFitMessage';
import type { Maybe } from '@/stores/records';
import type { ProductSize, Size, SizeFit } from '../CartProduct';

/**
 * `ConfirmSizeSection` extends these props and passes them on whole, so a field added here reaches
 * this view through it.
 */
export interface FitMessageProps {
  /** Stands in place of the fit. */
  lockMessage?: Maybe<string>;
  recommendedSize?: Maybe<Size>;
  fitMessages?: Maybe<readonly SizeFit[]>;
  selectedSize?: Maybe<ProductSize>;
}

export function FitMessageView(props: FitMessageProps) {
  // A lock message comes without a size, which drops the recommendation in front of it. An empty
  // one counts as none, and the fit is worked out as usual.
  const { fitMessage, size } = props.lockMessage
    ? { fitMessage: props.lockMessage, size: undefined }
    : getFitMessage(props.recommendedSize, props.fitMessages, props.selectedSize);
  // Without a text the box goes too, even if a size was found.
  if (!fitMessage) return null;

  return (
    <View style={styles.box}>
      <Text style={styles.text}>
        {!!size && (
          <>
            推荐：<Text style={styles.size}>{size}</Text>
          </>
        )}
        {fitMessage}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 14, padding: 10, borderRadius: radius.small, backgroundColor: colors.wash },
  text: { fontSize: fontSize.small, lineHeight: 18, color: colors.textSoft },
  size: { fontWeight: '600', color: colors.accent },
});
