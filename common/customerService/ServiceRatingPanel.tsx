/*
 * Lets the customer score a chat with the service staff and records the answer as an analytics
 * event. The stars write the score into state, and that score decides whether the text field for a
 * reason is shown and whether the button can be pressed. Pressing the button runs `submit`, which
 * tracks score and text, hides the panel and shows a toast. The cross hides the panel without
 * tracking anything.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { colors, fontSize } from '../theme';
import { Button } from '../ui/buttons/Button';
import { RatingStars } from '../ui/buttons/RatingStars';
import { Touchable } from '../ui/buttons/Touchable';
import { AboveKeyboard } from '../ui/edges/AboveKeyboard';
import { Icon } from '../ui/pictures/Icon';
import { scaleSize } from '../ui/scaleSize';
import { Text } from '../ui/text/Text';
import { TextInput } from '../ui/text/TextInput';

/** Up to this score she is asked what went wrong. */
const HIGHEST_POOR_SCORE = 3;

/** Asks how the chat with the staff went. For `panelStore.show`. */
export function ServiceRatingPanel() {
  const { appStore, panelStore } = rootStores;
  const [score, setScore] = useState(0);
  const [reason, setReason] = useState('');
  // The panel still takes taps while it slides out.
  const isSent = useRef(false);
  // 0 means that no star has been chosen yet, so it must not count as a poor score: 0 shows no
  // field, 1 to 3 show it, 4 hides it again.
  const asksForReason = score > 0 && score <= HIGHEST_POOR_SCORE;

  function submit() {
    if (isSent.current) return;
    // Set before the rest, and in a ref, because a ref changes at once. State would change only
    // with the next render, and a second tap before that would track the event twice.
    isSent.current = true;
    AnalyticsTracker.onEvent({
      id: 'customer_service_evaluation',
      attributes: { score: String(score), text: reason },
    });
    panelStore.hide();
    appStore.showToastWithOpacity('评价成功');
  }

  return (
    <AboveKeyboard style={styles.panel}>
      <Text style={styles.title}>客服服务评价</Text>
      <RatingStars setRatingNum={setScore} />
      {asksForReason && (
        <TextInput
          multiline
          maxLength={300}
          autoCorrect={false}
          placeholder="请告诉我们不满意的原因"
          placeholderTextColor="#ccc"
          style={styles.reason}
          value={reason}
          onChangeText={setReason}
        />
      )}
      <Button isBold title="提交评价" disabled={!score} style={styles.submit} onPress={submit} />
      <Touchable
        aria-label="关闭"
        {...touchSlop(10)}
        style={styles.close}
        onPress={() => panelStore.hide()}
      >
        <Icon name="close" size={26} color={colors.textFaint} />
      </Touchable>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingTop: 40, paddingBottom: 16 },
  title: { fontSize: fontSize.large, fontWeight: '700', color: '#333' },
  reason: {
    width: scaleSize(315),
    height: 138,
    marginBottom: 24,
    padding: 15,
    // iOS gives a field of several lines a top padding of its own.
    paddingTop: 15,
    fontSize: fontSize.small,
    lineHeight: 20,
    textAlignVertical: 'top',
    color: colors.text,
    backgroundColor: colors.wash,
  },
  submit: { width: scaleSize(343), height: scaleSize(44) },
  close: { position: 'absolute', top: 14, right: 14 },
});
