/*
 * Lays out the offer's text: an introduction card, two numbered steps with pictures, and the rules
 * of play. The introduction and the headings are fixed here, while the steps and rules come from
 * the `offer` passed in. Nothing is loaded or stored, and the buttons belong to the screen around
 * it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Maybe, Member } from '@/stores/records';
import type { PlacedTote } from './OrderParams';

/**
 * The bundler finds an asset only by a literal path in `require`, so these paths can't be put
 * together at run time.
 */
const ORNAMENT = require('@/assets/images/tote_cart/invite_ornament.svg');
const DOT = require('@/assets/images/tote_cart/invite_dot.svg');

export function FreePurchaseOffer({ offer }: { offer: Member<PlacedTote, 'free_purchase_type'> }) {
  // The ornaments have an empty description because they only decorate. One file serves both sides
  // of the title, flipped for the right one.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <View style={styles.titleRow}>
          <AppImage source={ORNAMENT} description="" style={styles.ornament} />
          <Text role="heading" style={styles.title}>
            邀请你体验vav
          </Text>
          <AppImage source={ORNAMENT} description="" style={[styles.ornament, styles.mirrored]} />
        </View>
        <Text style={styles.text}>
          米沃衣箱推出新玩法「vav」，我们将随衣箱寄给你几件全新基础百搭单品。满意则购买留下，不满意可随「raz」归还。
        </Text>
      </View>
      <SectionTitle title="关于vav" />
      <Step
        number="01"
        text={offer.abort_part_one}
        uri={offer.abort_part_one_image_url}
        tall={1.4}
      />
      <Step
        number="02"
        text={offer.abort_part_two}
        uri={offer.abort_part_two_image_url}
        tall={1.5}
      />
      <SectionTitle title="玩法说明" />
      <FreePurchasePlayDescription text={offer.play_description_text} />
    </ScrollView>
  );
}

/**
 * Both dots are placed absolutely around the title, so they take no room and the bar sits right
 * below the text.
 */
function SectionTitle({ title }: { title: string }) {
  return (
    <View style={styles.section}>
      <AppImage source={DOT} description="" style={styles.largeDot} />
      <AppImage source={DOT} description="" style={styles.smallDot} />
      <Text role="heading" style={styles.sectionTitle}>
        {title}
      </Text>
      <View style={styles.bar} />
    </View>
  );
}

interface StepProps {
  number: string;
  text: Maybe<string>;
  uri: Maybe<string>;
  /** The picture's height, in widths. */
  tall: number;
}

/**
 * `aspectRatio` is width over height, the reverse of `tall`. With `tall` at 1.4 the ratio is about
 * 0.71, so a picture 300 wide becomes 420 high. The height is thus known before the picture has
 * loaded, and the text below doesn't jump.
 */
function Step({ number, text, uri, tall }: StepProps) {
  return (
    <View style={styles.step}>
      <Text style={styles.number}>{number}</Text>
      <Text style={styles.text}>{text}</Text>
      <AppImage source={{ uri }} style={[styles.picture, { aspectRatio: 1 / tall }]} />
    </View>
  );
}

/**
 * Each line of the text becomes a bullet of its own: "a\nb" gives two. A blank line between them
 * would give a bullet without words.
 */
function FreePurchasePlayDescription({ text }: { text: Maybe<string> }) {
  // Null and an empty text leave out the whole box, but the heading above it is drawn by the
  // parent and stays.
  if (!text) return null;
  return (
    <View style={styles.rules}>
      {text.split('\n').map((line, place) => (
        <View key={place} style={styles.rule}>
          <View style={styles.bullet} />
          <Text style={[styles.text, styles.ruleText]}>{line}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The bullet's top margin belongs to the line height of 24: 10 plus half its height of 4 puts its
 * middle at 12, the middle of the first line. `ruleText` comes after `text` in the style list, so
 * it makes the letters smaller but keeps that line height.
 */
const styles = StyleSheet.create({
  content: { gap: space.large, padding: 20 },
  card: {
    gap: 14,
    padding: space.large,
    borderWidth: 1,
    borderRadius: radius.medium,
    borderColor: '#f3cfc6',
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  ornament: { width: 34, height: 16 },
  mirrored: { transform: [{ scaleX: -1 }] },
  title: { fontSize: 22, fontWeight: '700', color: colors.text },
  text: { fontSize: fontSize.body, lineHeight: 24, color: colors.textSoft },
  section: { alignSelf: 'center', alignItems: 'center', gap: 6, marginTop: 12 },
  largeDot: { position: 'absolute', top: -4, left: -10, width: 17, height: 17 },
  smallDot: { position: 'absolute', right: -8, bottom: 8, width: 9, height: 9 },
  sectionTitle: { fontSize: fontSize.title, fontWeight: '700', color: colors.text },
  bar: { width: 39, height: 3, borderRadius: 1.5, backgroundColor: colors.accent },
  step: { gap: 6 },
  number: { fontSize: 24, fontStyle: 'italic', fontWeight: '700', color: colors.accent },
  picture: { marginTop: space.small, borderRadius: radius.medium, backgroundColor: colors.wash },
  rules: {
    gap: 6,
    padding: space.medium,
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
  rule: { flexDirection: 'row', gap: space.small },
  bullet: {
    width: 4,
    height: 4,
    marginTop: 10,
    borderRadius: 2,
    backgroundColor: colors.textFaint,
  },
  ruleText: { flex: 1, fontSize: 13 },
});
