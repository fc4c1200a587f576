/*
 * Draws the stylist's card over a coloured band, with the description cut short until a toggle
 * opens it. One flag sets the text's height, the label and the arrow, so the three change
 * together. The band is placed absolutely and takes up no room, which lets the card overlap it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { StylingService } from '@/stores/catalogue/RecommendServiceStore';
import { StylistHead } from '../../StylistHead';
import { StylistText } from '../../StylistText';

/**
 * The padding and the band both grow by `topInset`, so the card keeps its place against the band:
 * an inset of 44 makes the padding 114 and the band 44 taller.
 */
export function ViewedServiceHeader({ run, topInset }: { run: StylingService; topInset: number }) {
  const [more, setMore] = useState(false);
  return (
    <View style={{ paddingTop: 70 + topInset }}>
      <View style={[styles.band, { height: scaleSize(220) + topInset }]} />
      <View style={styles.card}>
        <StylistHead stylist={run.recommend_stylist} />
        <View collapsable={false} style={more ? styles.whole : styles.cut}>
          <StylistText html={run.description} />
        </View>
        <Touchable style={styles.toggle} onPress={() => setMore(!more)}>
          <Text style={styles.toggleTitle}>{more ? '收起' : '展开'}</Text>
          <Icon name={more ? 'arrow-up' : 'arrow-down'} size={18} color={colors.textFaint} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The cut height is rounded to whole lines of this size. If `scaleSize(132)` gave 140, 140 / 24 is
 * about 5.8, so the height would be 6 lines, or 144.
 */
const LINE_HEIGHT = 24;

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.accent },
  card: {
    marginHorizontal: space.medium,
    marginBottom: 12,
    paddingHorizontal: 20,
    borderRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.08)',
  },
  // Ends between two lines.
  cut: { height: Math.round(scaleSize(132) / LINE_HEIGHT) * LINE_HEIGHT, overflow: 'hidden' },
  whole: { minHeight: scaleSize(40) },
  toggle: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  toggleTitle: { fontSize: 13, color: colors.textFaint },
});
