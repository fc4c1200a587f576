/*
 * Draws the head card of the salesman centre: avatar, name, level, sales code and the amounts of
 * money. The record chooses a look through getLevelLook, and nearly all colours come from there,
 * so the same layout works on dark level cards and on the white lapsed one. Each amount opens its
 * own screen, some with the address of a rule page. It observes the record and the current
 * customer, so a refreshed balance shows at once.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { SALESMAN } from '@/api/groups/salesman';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { formatFen, fromFen, sumYuan } from '@/common/yuan';
import { rootStores } from '@/stores';
import type { Salesman } from '@/stores/customer/SalesmanStore';
import type { Answer, Maybe } from '@/stores/records';
import { openRules } from '../../parts/openRules';
import { getLevelLook } from './getLevelLook';
import { SalesCodeBlock } from './SalesCodeBlock';

/**
 * Taken from the type of the query's answer, so a change to the requested addresses reaches the
 * users of this type through the compiler.
 */
type RulePages = Answer<typeof SALESMAN, 'web_page_url'>;

interface Props {
  salesman: Salesman;
  /**
   * Missing until the answer is there. The card is drawn all the same, and a press before that
   * passes on an undefined address.
   */
  rulePages: Maybe<RulePages>;
  navigation: AppNavigation;
}

/**
 * Shared by captions and the arrow of the pending row. It doesn't come from the look, so it has to
 * be readable on the dark cards as well as the white one.
 */
const CAPTION_COLOR = '#a9a9a9';

export const SalesmanLevelCard = observer(({ salesman, rulePages, navigation }: Props) => {
  const { avatarUrl, nickname } = rootStores.currentCustomerStore;
  // The state is checked in two ways below: the link to the rules shows for whatever isn't
  // 'inactive', the sales code only for exactly 'active'. A further or missing state would thus
  // get the link without the code.
  const { state, balance, withdrawed_amount: withdrawn } = salesman;
  const look = getLevelLook(salesman);

  // Builds one of the three amount panels. In the style arrays later entries win, so for the main
  // panel flex 1.3 replaces 1 and font size 21 replaces 15.
  const panel = (caption: string, fen: Maybe<number>, onPress: () => void, isMain = false) => (
    <Touchable
      style={[styles.panel, isMain && styles.mainPanel, { backgroundColor: look.panel }]}
      onPress={onPress}
    >
      <Text style={[styles.figure, isMain && styles.mainFigure, { color: look.figures }]}>
        {formatFen(fen)}
      </Text>
      <Text style={styles.caption}>{caption}</Text>
    </Touchable>
  );

  // The gradient runs from left to right, since only x changes between start and end. The middle
  // panel's total is worked out here from the withdrawn amount and the balance, so it moves with
  // either of them.
  return (
    <LinearGradient
      colors={look.gradient}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.card}
    >
      <View style={styles.user}>
        <Avatar url={avatarUrl} size={58} iconSource={look.badge} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.name, { color: look.text }]}>
              {nickname}
            </Text>
            {state !== 'inactive' && (
              <Touchable
                hitSlop={12}
                style={styles.line}
                onPress={() => openRules(navigation, rulePages?.salesman_detailed_rule)}
              >
                <Text style={[styles.small, { color: look.link }]}>推荐官规则</Text>
                <Icon name="arrow-circle" size={13} color={look.link} />
              </Touchable>
            )}
          </View>
          <Text style={[styles.small, { color: look.text }]}>{look.name}</Text>
          {state === 'active' && (
            <SalesCodeBlock
              rawSalesCode={salesman.raw_sales_code}
              color={look.text}
              labelColor={look.onCode}
            />
          )}
        </View>
      </View>
      <View style={styles.panels}>
        {panel('已提现（元）', withdrawn, () => navigation.navigate('SalesmanWithdrawal'))}
        {panel(
          '总收入（元）',
          sumYuan(withdrawn, balance),
          () => navigation.navigate('SalesmanGrossIncome'),
          true,
        )}
        {panel('可提现（元）', balance, () =>
          navigation.navigate('SalesmanBalance', { uri: rulePages?.salesman_withdraw_rule }),
        )}
      </View>
      <Touchable
        style={[styles.line, styles.pending]}
        onPress={() =>
          navigation.navigate('SalesmanOrders', { uri: rulePages?.salesman_settle_rule })
        }
      >
        <Text style={styles.caption}>待结算（元）</Text>
        <Text style={[styles.figure, { color: look.figures }]}>
          {fromFen(salesman.unsettled_amount)}
        </Text>
        <Icon name="arrow-forward" size={14} color={CAPTION_COLOR} />
      </Touchable>
    </LinearGradient>
  );
});

/**
 * With flex 1, 1.3 and 1 the middle panel takes 1.3 of 3.3 parts, about 39 percent of the width
 * left after the gaps.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSize(355),
    paddingTop: 20,
    paddingHorizontal: 14,
    borderRadius: radius.large,
  },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1, fontSize: fontSize.title, fontWeight: '700' },
  small: { fontSize: fontSize.small },
  panels: { marginTop: 20, flexDirection: 'row', gap: 6 },
  panel: {
    flex: 1,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.medium,
  },
  mainPanel: { flex: 1.3 },
  figure: { fontSize: 15, lineHeight: 28, fontWeight: '700' },
  mainFigure: { fontSize: 21 },
  caption: { fontSize: 11, color: CAPTION_COLOR },
  pending: { alignSelf: 'flex-end', height: 46 },
});
