/*
 * Draws one thing for her to do: a title, a description if there is one, and a button found by the
 * item's type. What the button says, how it looks and where it leads is decided by getTodoButton;
 * this row only adds the mark and the accent colour of the urgent type. A tap passes the
 * navigation and the item's tote to the button's action.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Spinner } from '@/common/ui/motion/Spinner';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { TodoItem } from '@/stores/customer/CustomerRecord';
import { getTodoButton, URGENT_TODO } from './getTodoButton';

interface Props {
  todoItem: TodoItem;
  navigation: AppNavigation;
}

export const TodoSection = observer(({ todoItem, navigation }: Props) => {
  // The tote can be null and goes to the action as it is, so the action has to cope with that.
  const { type, title, description, tote } = todoItem;
  // Undefined for a type without a button; the row then shows its texts alone.
  const button = getTodoButton(type);
  // Asked during the render, so that this observer can follow any observable state behind it. A
  // missing button and a button without isBusy both count as not busy.
  const isBusy = !!button?.isBusy?.();
  const isUrgent = type === URGENT_TODO;

  // While busy, the button is disabled, so a second tap can't start the action again. The spinner
  // takes the place of the text inside a fixed 76 by 30, so nothing shifts. The title is bold only
  // when a description follows it.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.line}>
          {isUrgent && <RemindIcon />}
          <Text style={[styles.title, !!description && styles.bold, isUrgent && styles.urgent]}>
            {title}
          </Text>
        </View>
        {!!description && <Text style={styles.note}>{description}</Text>}
      </View>
      {button && (
        <Touchable
          {...touchSlop(8)}
          disabled={isBusy}
          style={[styles.button, button.isOutlined && styles.outlined]}
          onPress={() => button.act(navigation, tote)}
        >
          {isBusy ? (
            <Spinner size={18} />
          ) : (
            <Text style={[styles.buttonText, button.isOutlined && styles.dark]}>{button.text}</Text>
          )}
        </Touchable>
      )}
    </View>
  );
});

/**
 * Hidden from screen readers, which would otherwise read out a lone exclamation mark before the
 * title.
 */
function RemindIcon() {
  return (
    <View aria-hidden style={styles.mark}>
      <Text style={styles.markText}>!</Text>
    </View>
  );
}

/**
 * A long title shrinks and wraps beside the mark instead of pushing it out. `outlined` and `dark`
 * belong together: white text would vanish on the white ground.
 */
const styles = StyleSheet.create({
  row: {
    // Also while its next text is awaited.
    minHeight: 63,
    paddingVertical: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopWidth: 1,
    borderColor: colors.wash,
  },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flexShrink: 1, fontSize: fontSize.body, color: colors.text },
  bold: { fontWeight: '700' },
  urgent: { color: colors.accent },
  note: { fontSize: fontSize.small, color: colors.textFaint },
  mark: { width: 14, height: 14, borderRadius: 7, backgroundColor: colors.accent },
  markText: {
    fontSize: 10,
    lineHeight: 14,
    fontWeight: '700',
    color: colors.white,
    textAlign: 'center',
  },
  button: {
    width: 76,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.accent,
  },
  outlined: { borderWidth: 1, borderColor: '#cccccc', backgroundColor: colors.white },
  buttonText: { fontSize: fontSize.small, color: colors.white },
  dark: { color: colors.text },
});
