/*
 * Puts together the card of one current tote: reminders and booked returns on top, then the body
 * with progress and products. It makes no decisions of its own; toteCardRules picks the reminder
 * and the return cards from the tote. The tote and its actions are passed down unchanged to the
 * parts that need them.
 */
import { StyleSheet, View } from 'react-native';
import { CARD_PADDING, toteLook } from '../../parts/toteLook';
import type { FromPrices } from '../fromPrices';
import { ToteProductGrid } from '../products/ToteProductGrid';
import { PullToteTip } from '../reminders/PullToteTip';
import { RemindCardGroup } from '../reminders/RemindCardGroup';
import { hasContent, ToteReminder } from '../reminders/ToteReminder';
import { ScheduledReturnCard } from '../scheduled/ScheduledReturnCard';
import type { ToteProps } from '../useToteActions';
import { ToteProgressHeader } from './ToteProgressHeader';
import { chooseReminder, chooseReturnCards } from './toteCardRules';

/**
 * `fromPrices` is split off because only the product grid takes it; the rest is spread over the
 * other parts.
 */
export function CurrentToteCard({ fromPrices, ...props }: ToteProps & { fromPrices: FromPrices }) {
  const { tote } = props;
  // The rules may choose a reminder that has nothing to show, which is why hasContent is asked as
  // well before it is rendered. The return types can serve as keys because chooseReturnCards adds
  // a type at most once.
  const reminder = chooseReminder(tote);
  return (
    <View testID={`tote-${tote.id}`} style={styles.place}>
      <RemindCardGroup>
        {reminder && hasContent(reminder, tote) && <ToteReminder reminder={reminder} {...props} />}
        {chooseReturnCards(tote).map((type) => (
          <ScheduledReturnCard key={type} type={type} {...props} />
        ))}
      </RemindCardGroup>
      <View style={[toteLook.card, styles.body]}>
        <View style={styles.head}>
          <ToteProgressHeader {...props} />
          <PullToteTip message={tote.pull_tote_tip} />
        </View>
        <ToteProductGrid fromPrices={fromPrices} {...props} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: 16 },
  body: { overflow: 'hidden' },
  head: { gap: 14, paddingHorizontal: CARD_PADDING, paddingTop: 20, paddingBottom: 16 },
});
