/*
 * Draws a strip of product photos, a progress bar and four labelled steps from one tote. The steps
 * are first worked out from the fixed list and the shipping status, and both the bar and the
 * labels use that result, so they cannot disagree. It keeps no state, and a tap on a photo is
 * handed to the parent.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { TrackerTote } from '@/stores/orders/TotesStore';
import type { Member } from '@/stores/records';

/**
 * The first of each pair is the key under `shipping_status.steps`, the second its label. Their
 * order is the order on screen, and `as const` keeps the keys exact enough for the type checker to
 * allow the lookup.
 */
const STEPS = [
  ['styled', '已开启'],
  ['preparing', '已下单'],
  ['in_transit', '已发货'],
  ['delivered', '已签收'],
] as const;

interface Props {
  tote: TrackerTote;
  /**
   * Gets the product itself, not the tote's entry that holds it.
   */
  didSelectedItem(product: Member<Member<TrackerTote, 'tote_products'>, 'product'>): void;
}

/** Her first tote: what is in it, and how far it has come. */
export function ToteTracker({ tote, didSelectedItem }: Props) {
  const steps = STEPS.map(([name, title]) => {
    // A tote without a status, or without this step, gives undefined here, and the step is then
    // drawn as not done.
    const step = tote.shipping_status?.steps?.[name];
    return { title, complete: step?.complete, header: step?.header };
  });
  // Counts the finished steps wherever they stand. With two of the four complete this is 0.5, and
  // the bar is filled to 50%.
  const share = steps.filter(({ complete }) => complete).length / steps.length;

  return (
    <View>
      <Text role="heading" style={styles.title}>
        我的第一个衣箱
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {tote.tote_products?.map(({ id, product }) => {
          // Only the first catalogue photo is used, in medium size if there is one and giant if
          // not.
          const photo = product?.catalogue_photos?.[0];
          // An entry without a product still gets its tile, but no label and no press handler.
          return (
            <Touchable
              key={id}
              testID="first-tote-product"
              aria-label={product?.title ?? undefined}
              onPress={product && (() => didSelectedItem(product))}
            >
              <AppImage
                source={{ uri: photo?.medium_url ?? photo?.giant_url }}
                style={styles.photo}
              />
            </Touchable>
          );
        })}
      </ScrollView>
      <View style={styles.bar}>
        <View style={[styles.filled, { width: `${share * 100}%` }]} />
      </View>
      <View style={styles.steps}>
        {steps.map(({ title, complete, header }) => (
          <View key={title} style={styles.step}>
            <View style={[styles.tick, complete && styles.filled]} />
            <Text style={[styles.stepTitle, complete && styles.done]}>{title}</Text>
            <Text style={styles.header}>{header}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The bar is a row, so its filled part needs only a width and stretches to the height of 2. The
 * same `filled` style colours the tick of a finished step.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: 16, fontSize: fontSize.title, fontWeight: '700', color: colors.text },
  strip: { padding: 16, gap: 8 },
  photo: { width: 76, height: 110, backgroundColor: colors.wash },
  bar: {
    height: 2,
    marginTop: 8,
    marginHorizontal: 16,
    flexDirection: 'row',
    backgroundColor: colors.line,
  },
  filled: { backgroundColor: colors.accent },
  steps: { marginHorizontal: 16, flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  tick: { width: 1, height: 6, backgroundColor: colors.line },
  stepTitle: { fontSize: fontSize.small, color: '#c4c4c4' },
  done: { color: colors.text },
  header: { fontSize: 10, color: colors.textFaint },
});
