/*
 * Lays out the offer of one more tote as a scrolling page: picture and prices, her credit, then
 * notes. It holds no state and sends nothing, so what it shows follows from its props alone. The
 * original price, the credit block and the validity note each depend on a condition, while the
 * usage notes close the page in every case.
 */
import type { ResultOf } from 'gql.tada';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { QUERY_EXTRA_TOTE_PREVIEW } from '@/api/groups/totesAdditional';
import { colors, fontSize, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { priceText, toFen } from '@/common/yuan';
import { toteLook } from '../parts/toteLook';

/**
 * The numbering is part of the text. Notes uses each line as its React key, so the lines must
 * differ from one another.
 */
const NOTICES = [
  '1、加购成功后增加一个衣箱，可在会员期内使用',
  '2、加购仅增加衣箱数量，但仍只能持有一个衣箱在手',
  '3、所有衣箱请务必在会员期内使用，过期将自动清零',
];

interface Props {
  preview: NonNullable<ResultOf<typeof QUERY_EXTRA_TOTE_PREVIEW>['additional_tote_fee_preview']>;
  /** Her reward credit. */
  balance: number;
  /**
   * True leaves out the 有效期 block, which says that the added tote is valid only within the
   * membership.
   */
  hasContract: boolean;
}

export function ToteAdditionalView({ preview, balance, hasContract }: Props) {
  // Taken from cash_price and not from `balance`: the credit block names her total and the part
  // usable this time as two amounts. An empty text drops the second one.
  const usable = priceText(preview.cash_price);
  // The `!!` before toFen(balance) matters: a bare 0 would be rendered as a child, and React
  // Native doesn't allow text outside a Text. With equal price and original_price, one price
  // shows.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={[toteLook.row, styles.offer]}>
        <AppImage
          source={require('@/assets/images/returns/tote_box.webp')}
          description=""
          style={styles.box}
        />
        <View style={styles.texts}>
          <Text style={toteLook.title}>{preview.title}</Text>
          <Text style={toteLook.note}>{preview.description}</Text>
          <View style={styles.prices}>
            <Text style={[styles.price, styles.accent]}>{priceText(preview.price)}</Text>
            {preview.price !== preview.original_price && (
              <Text style={[toteLook.fullPrice, styles.small]}>
                {priceText(preview.original_price)}
              </Text>
            )}
          </View>
        </View>
      </View>
      {!!toFen(balance) && (
        <View style={[toteLook.row, styles.block]}>
          <Text style={[toteLook.title, toteLook.fill]}>奖励金</Text>
          <Text style={toteLook.note}>
            奖励金共<Text style={styles.accent}>¥{balance}</Text>
            {!!usable && (
              <>
                ，本次可用<Text style={styles.accent}>{usable}</Text>
              </>
            )}
          </Text>
        </View>
      )}
      {!hasContract && <Notes title="有效期" lines={['加购的衣箱只在会员期内有效']} />}
      <Notes title="使用须知" lines={NOTICES} />
    </ScrollView>
  );
}

function Notes({ title, lines }: { title: string; lines: string[] }) {
  return (
    <View style={styles.block}>
      <Text style={toteLook.title}>{title}</Text>
      {lines.map((line) => (
        <Text key={line} style={toteLook.note}>
          {line}
        </Text>
      ))}
    </View>
  );
}

/**
 * `texts` takes the width that the fixed 110 of the picture leaves.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: space.medium },
  offer: { gap: space.medium, paddingVertical: space.large },
  box: { width: 110, height: 73 },
  texts: { flex: 1, gap: 4 },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: space.small },
  price: { fontSize: fontSize.title, fontWeight: '700' },
  small: { fontSize: fontSize.small },
  accent: { color: colors.accent },
  block: { gap: space.small, paddingVertical: 20, borderTopWidth: 1, borderColor: colors.line },
});
