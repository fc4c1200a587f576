/*
 * Draws one month as a grid of days, from which she chooses a single date. The month on view is
 * the component's own state, while the chosen date lives in the shared answers, so paging through
 * months never changes the answer. `questionRules` says which days are open and how the weeks are
 * laid out; the days outside that range are drawn but can't be pressed.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { chinaNow } from '@/platform/clocks';
import type { QuestionProps } from './QuestionnaireAnswers';
import { DAY_FORMAT, getSelectableDays, getWeeks } from './questionRules';

/**
 * Starts with Sunday, as the weeks of `getWeeks` do. The two must agree, or the dates stand under
 * the wrong names.
 */
const WEEKDAYS = ['日', '一', '二', '三', '四', '五', '六'];

export const RecommendCalendarQuestion = observer(({ question, answers }: QuestionProps) => {
  // Opens on the month of the first selectable day. On 31 January that is February, where the
  // whole of January would be closed.
  const [month, setMonth] = useState(() => chinaNow().add(1, 'day'));
  // Worked out at each drawing, so the range moves on when the calendar is redrawn after midnight.
  // On 26 December it runs from the 27th to 5 January.
  const selectable = getSelectableDays(chinaNow());

  return (
    <View>
      <View style={styles.row}>
        <Touchable
          aria-label="上个月"
          style={styles.cell}
          onPress={() => setMonth(month.subtract(1, 'month'))}
        >
          <Icon name="chevron-left" size={16} />
        </Touchable>
        <Text style={styles.month}>{month.format('YYYY年MM月')}</Text>
        <Touchable
          aria-label="下个月"
          style={styles.cell}
          onPress={() => setMonth(month.add(1, 'month'))}
        >
          <Icon name="chevron-right" size={16} />
        </Touchable>
      </View>
      <View style={styles.row}>
        {WEEKDAYS.map((name) => (
          <View key={name} style={styles.cell}>
            <Text style={styles.weekday}>{name}</Text>
          </View>
        ))}
      </View>
      {getWeeks(month).map((week, line) => (
        <View key={line} style={styles.row}>
          {week.map((day, place) => {
            // An empty cell keeps the place of a day of another month, so that the row still has
            // seven cells and the columns stay in line.
            if (!day) return <View key={place} style={styles.cell} />;
            // The same format serves the range, the stored answer and the comparison between them,
            // which are all made on plain strings.
            const date = day.format(DAY_FORMAT);
            const isOpen = selectable.includes(date);
            const isChosen = date === answers.dateOf(question);
            return (
              <Touchable
                key={place}
                role="radio"
                aria-label={day.format('M月D日')}
                aria-checked={isChosen}
                disabled={!isOpen}
                style={[styles.cell, isChosen && styles.chosen]}
                onPress={() => answers.setDate(question, date)}
              >
                <Text
                  style={[styles.day, !isOpen && styles.closedDay, isChosen && styles.chosenDay]}
                >
                  {day.date()}
                </Text>
              </Touchable>
            );
          })}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  cell: {
    width: 40,
    height: 40,
    marginVertical: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  month: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  weekday: { fontSize: fontSize.small, color: colors.textFaint },
  day: { fontSize: 15, color: colors.text },
  closedDay: { color: '#d0d0d0' },
  chosen: {
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.accent,
    backgroundColor: colors.tint,
  },
  chosenDay: { color: colors.accent },
});
