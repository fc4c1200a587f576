/*
 * Offers the chosen plan bundled with partner memberships on a card of its own, with a link to the
 * rules, the partners' logos and a button to buy. The partner texts and pictures come from the
 * plan's `redivurav_config`, and without one there is no card. The price is worked out by
 * getUnionPrice instead of being read from the preview's final price, and the purchase itself is
 * left to the caller through `onPress`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import type { Plan } from '../../Plan';
import { look } from '../../parts/look';
import { PillButton } from '../../parts/PillButton';
import { getUnionPrice } from '../planRules';

/**
 * Shared by the bubble and its pointer, which look like one shape only in the same colour.
 */
const ORANGE = '#ff9a3d';

/** The plan together with memberships of partners. */
export function UnionMemberCard({ plan, onPress }: { plan: Plan; onPress(): void }) {
  // Stays above the early return: the plan can change to one without a config, and hooks have to
  // run in the same order on each render.
  const navigation = useNavigation();
  if (!plan.redivurav_config) return null;
  const { tips, button_tips, logos, rules } = plan.redivurav_config;
  // A final price of 69.9 with a promo_code_price of 49.9 gives 119.8. While the final price is
  // unknown this is null, so priceText has to accept that.
  const price = priceText(getUnionPrice(plan));
  // Without rules a press does nothing, instead of opening WebPage with no address.
  const openRules = () =>
    rules && navigation.navigate('WebPage', { uri: rules, hideShareButton: true });

  // A partner takes a quarter of the width, so six of them fill one line of four and one of two.
  // Missing names in the button's title become empty strings, as a template would otherwise print
  // "undefined" or "null".
  return (
    <View style={[look.card, styles.card]}>
      <View style={[look.row, styles.header]}>
        <Text role="heading" style={[look.bold, styles.title]}>
          联合会员
        </Text>
        <Touchable role="link" style={[look.row, styles.rules]} onPress={openRules}>
          <Text style={look.note}>领取规则</Text>
          <Icon name="arrow-forward" size={14} color={colors.textFaint} />
        </Touchable>
      </View>
      <View style={styles.panel}>
        {!!tips && <Text style={styles.tips}>{tips}</Text>}
        <View style={styles.logos}>
          {logos?.map(({ name, url }, place) => (
            <View key={place} style={styles.partner}>
              <AppImage source={{ uri: url }} style={styles.logo} />
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
            </View>
          ))}
        </View>
        {!!button_tips && (
          <View style={styles.bubblePlace}>
            <View style={styles.bubble}>
              <Text style={styles.bubbleText}>{button_tips}</Text>
            </View>
            <View style={styles.pointer} />
          </View>
        )}
        <PillButton
          title={`${price}${plan.display_name_v2 ?? ''}${plan.pretty_name ?? ''} | 立即开通`}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

/**
 * The pointer is a triangle made of borders: with no bottom border and transparent sides, only the
 * orange top one shows, and it points down at the button.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: space.medium },
  header: { justifyContent: 'space-between' },
  title: { fontSize: fontSize.large },
  rules: { height: 48 },
  panel: { padding: 12, borderRadius: radius.medium, backgroundColor: '#fff8ec' },
  tips: { marginBottom: 12, fontSize: fontSize.small, textAlign: 'center', color: '#a6763c' },
  logos: { flexDirection: 'row', flexWrap: 'wrap' },
  partner: { width: '25%', alignItems: 'center', gap: 6, marginBottom: 12 },
  logo: { width: 44, height: 44, borderRadius: radius.large },
  name: { fontSize: 11, color: colors.textSoft },
  bubblePlace: { alignSelf: 'flex-end', alignItems: 'center', marginRight: space.medium },
  bubble: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: ORANGE },
  bubbleText: { fontSize: 11, color: colors.white },
  pointer: {
    borderWidth: 4,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: ORANGE,
  },
});
