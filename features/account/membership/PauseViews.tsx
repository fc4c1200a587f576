/*
 * Three display pieces about pausing a membership: a choice of reasons, a bubble naming the day of
 * resumption, and the terms. None of them keeps state. The chosen reason and the day come from the
 * parent, and a choice goes back to it as a code.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { PAUSE_REASONS } from './pauseRules';

/**
 * With chosen left out no chip is marked. A press only reports the code, so the mark moves once
 * the parent passes that code back.
 */
export function PauseReasons(props: { chosen?: string; onChoose(code: string): void }) {
  return (
    <View role="radiogroup" style={styles.chips}>
      {PAUSE_REASONS.map(({ label, code }) => {
        // Codes are compared, not labels, so a label can be reworded without touching a stored
        // choice. Two reasons must not share a code, which also serves as the key.
        const isChosen = code === props.chosen;
        return (
          <Touchable
            key={code}
            role="radio"
            aria-checked={isChosen}
            style={[styles.chip, isChosen && styles.chosenChip]}
            onPress={() => props.onChoose(code)}
          >
            <Text style={[styles.reason, isChosen && styles.light]}>{label}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The day is inserted into the sentence as it is given, so the caller must format it. The hour is
 * fixed in the text.
 */
export function ResumeBubble({ day }: { day: string }) {
  return (
    <View style={styles.bubblePlace}>
      <View style={styles.pointer} />
      <View style={styles.bubble}>
        <Text style={[styles.term, styles.light]}>将于{day}上午8点恢复</Text>
      </View>
    </View>
  );
}

/**
 * Fixed text. The 30-day limit is only stated here, so a change to the rule needs a change to this
 * wording too.
 */
export function PauseTerms() {
  return (
    <View style={styles.terms}>
      <Text style={styles.termsTitle}>会员暂停说明</Text>
      <Text style={styles.term}>1.最长可以申请暂停30天</Text>
      <Text style={styles.term}>
        2.在提交之后，暂时不能下单新的衣箱。当平台确认你已归还所有商品后，会正式开始暂停，并相应的延长你的会员有效期
      </Text>
    </View>
  );
}

/**
 * The pointer is an empty box made of borders: no top, transparent sides and a coloured bottom of
 * 6 give a triangle 12 wide that points up from the bubble. light is listed after term or reason
 * where it is used, because the later style's colour wins.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    height: 36,
    paddingHorizontal: space.medium,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 18,
    borderColor: '#ddd',
  },
  chosenChip: { borderColor: colors.accent, backgroundColor: colors.accent },
  reason: { fontSize: 13, color: colors.textSoft },
  light: { color: colors.white },
  bubblePlace: { marginTop: 4, alignItems: 'flex-start' },
  pointer: {
    marginLeft: space.large,
    borderWidth: 6,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: colors.text,
  },
  bubble: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: radius.medium,
    backgroundColor: colors.text,
  },
  terms: { marginTop: 32, padding: space.medium, gap: 4, backgroundColor: colors.wash },
  termsTitle: { marginBottom: 4, fontSize: fontSize.body, fontWeight: '600', color: colors.text },
  term: { fontSize: fontSize.small, lineHeight: 20, color: colors.textFaint },
});
