/*
 * Draws the page on which she compares and picks a plan change. Her current plan, the comparison
 * picture, a sideways row of rule cards and the instructions scroll together, while a white bar
 * lies above them. One animated scroll offset drives that bar's opacity and, through a flag, the
 * colour of the status bar. The page keeps no choice of its own: a press on a card goes straight
 * to `onChoose` with its rule.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLightStatusBar } from '@/common/navigation/useLightStatusBar';
import { colors, fontSize, radius, space } from '@/common/theme';
import { useInsets } from '@/common/ui/edges/useInsets';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { look } from '../../parts/look';
import type { ChangeRule, CurrentPlan } from './ChangeRule';
import { CARD_WIDTH, ChangeRuleCard } from './ChangeRuleCard';
import { CurrentPlanCard } from './CurrentPlanCard';

/**
 * The scroll offset at which the white bar is fully there. At 75 its opacity is 0.5. Beyond 150
 * `clamp` holds it at 1, where an offset of 300 would otherwise give 2.
 */
const OPAQUE_AT = 150;
/**
 * Both the gap between cards and the padding at the row's ends. Card n, counted from 0, starts at
 * 12 + n × (CARD_WIDTH + 12) and the row snaps to n × (CARD_WIDTH + 12), so a card rests 12 from
 * the left edge. Changing only one of these uses would put the cards off.
 */
const CARD_GAP = 12;

/**
 * Each line is also its own React key, so no two may be equal.
 */
const INSTRUCTIONS = [
  '1.如有未发货衣箱，暂时不能进行套餐切换;',
  '2.根据当前套餐剩余的会员期及衣箱数量进行切换，请对应页面说明，部分套餐切换需补差价进行;',
  '3.切换套餐成功后，则立即生效，暂不支持直接退回操作;',
  '4.切换指会员在期的情况下切换套餐，如果过期可以购买任意套餐;',
  '5.若对于切换套餐内容存在疑问，可联系在线客服咨询。',
];

interface Props {
  rules: readonly ChangeRule[];
  /**
   * Without it the plan card is left out, and the header takes the height of the picture behind
   * it, `top + 154`, to keep the next heading below the picture.
   */
  current: Maybe<CurrentPlan>;
  /** A picture of three pixels to the point. Without one its height is 0. */
  comparison: { uri: Maybe<string>; pixelHeight: number };
  onChoose(rule: ChangeRule): void;
}

export function ChangeOptions({ rules, current, comparison, onChoose }: Props) {
  const navigation = useNavigation();
  const { top } = useInsets();
  // On a large phone too it scrolls far enough for the bar to turn opaque.
  const { height } = useWindowDimensions();
  const { opacity, onScroll } = useFadingBar();

  // The page has two bars with the same title. The first scrolls away with the picture and is
  // hidden from screen readers, so that the title isn't read twice. The second is absolute and
  // comes last, which puts it above the scrolled content. Between them, a comparison picture of
  // 900 pixels is given 300 points before `scaleSize`.
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <Animated.ScrollView
        bounces={false}
        scrollEventThrottle={16}
        contentContainerStyle={{ minHeight: height + OPAQUE_AT }}
        onScroll={onScroll}
      >
        <AppImage
          source={require('@/assets/images/plans/change_top.svg')}
          style={[styles.top, { height: top + 154 }]}
        />
        <View style={{ height: current ? undefined : top + 154, paddingTop: top }}>
          <View aria-hidden>
            <NavigationBar
              title="更换套餐"
              titleColor={styles.white}
              hasBottomLine={false}
              style={styles.clear}
              leftBarButtonItem={
                <Icon name="chevron-left" color={colors.white} style={styles.chevron} />
              }
            />
          </View>
          {!!current && <CurrentPlanCard current={current} />}
        </View>
        {comparison.pixelHeight > 0 && (
          <>
            <Text role="heading" style={[look.bold, styles.heading]}>
              套餐服务对比
            </Text>
            <AppImage
              source={{ uri: comparison.uri }}
              description="套餐服务对比"
              style={{ height: scaleSize(comparison.pixelHeight / 3) }}
            />
          </>
        )}
        <Text role="heading" style={[look.bold, styles.heading]}>
          请选择切换方案
        </Text>
        <ScrollView
          horizontal
          snapToInterval={CARD_WIDTH + CARD_GAP}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          style={styles.row}
          contentContainerStyle={styles.cards}
        >
          {rules.map((rule, position) => (
            <ChangeRuleCard
              key={rule.id}
              rule={rule}
              position={position}
              current={current}
              onPress={() => onChoose(rule)}
            />
          ))}
        </ScrollView>
        <View style={styles.instructions}>
          <Text style={[look.bold, styles.instructionsTitle]}>套餐切换说明</Text>
          {INSTRUCTIONS.map((line) => (
            <Text key={line} style={[look.note, styles.instruction]}>
              {line}
            </Text>
          ))}
        </View>
      </Animated.ScrollView>
      <NavigationBar
        isAnimated
        title="更换套餐"
        style={[styles.bar, { height: top + 44, paddingTop: top, opacity }]}
        leftBarButtonItem={<BarButtonItem buttonType="back" onPress={navigation.goBack} />}
      />
    </SafeAreaView>
  );
}

/** The white bar comes in over the dark picture, and the status bar's icons turn with it. */
function useFadingBar() {
  // Made once, in the state's initializer. A new `Animated.Value` on a later render would start at
  // 0 again and lose its listener. The scroll event writes the offset into `scrollY`, and the
  // opacity follows without a render.
  const [bar] = useState(() => {
    const scrollY = new Animated.Value(0);
    return {
      scrollY,
      opacity: scrollY.interpolate({
        inputRange: [0, OPAQUE_AT],
        outputRange: [0, 1],
        extrapolate: 'clamp',
      }),
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver,
      }),
    };
  });

  // The status bar takes a plain boolean, not an animated value, so the offset is reduced to a
  // flag. The icons stay light up to and including 150 and turn only past it.
  const [isOpaque, setIsOpaque] = useState(false);
  useLightStatusBar(!isOpaque);

  useEffect(() => {
    const listener = bar.scrollY.addListener(({ value }) => setIsOpaque(value > OPAQUE_AT));
    // Ends the listening with the page, so that no later offset sets the state of a page that is
    // gone.
    return () => bar.scrollY.removeListener(listener);
  }, [bar]);
  return bar;
}

/**
 * `flexGrow: 0` keeps the card row at its own height. A `ScrollView` grows by default and would
 * take up the spare room that the content's `minHeight` makes.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  top: { position: 'absolute', left: 0, right: 0 },
  white: { color: colors.white },
  clear: { backgroundColor: 'transparent' },
  chevron: { marginLeft: 19 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.white },
  heading: { margin: space.medium, marginTop: 28, fontSize: fontSize.title },
  row: { flexGrow: 0 },
  cards: { gap: CARD_GAP, paddingHorizontal: CARD_GAP },
  instructions: {
    gap: 6,
    margin: space.medium,
    marginTop: 28,
    padding: space.medium,
    borderRadius: radius.large,
    backgroundColor: colors.wash,
  },
  instructionsTitle: { marginBottom: 4, fontSize: fontSize.body },
  instruction: { lineHeight: 18 },
});
