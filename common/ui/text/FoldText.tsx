import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '../../theme';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../pictures/Icon';
import { Text } from './Text';

const FOLDED_LINES = 5;
const LINE_HEIGHT = 26;

/** A description that folds to five lines, with a toggle if it has more. */
export function FoldText({ children }: { children: string }) {
  const [isLong, setIsLong] = useState(false);
  const [isOpen, setIsOpen] = useState(false);

  // The text is allowed one line too many at first: whether it takes it tells if it is long.
  const foldedLines = isLong ? FOLDED_LINES : FOLDED_LINES + 1;
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (Math.round(layout.height / LINE_HEIGHT) > FOLDED_LINES) setIsLong(true);
  };

  return (
    <View style={[styles.box, isLong && styles.aboveToggle]}>
      <Text numberOfLines={isOpen ? undefined : foldedLines} style={styles.text} onLayout={measure}>
        {children}
      </Text>
      {isLong && (
        <Touchable style={styles.toggle} onPress={() => setIsOpen(!isOpen)}>
          <Text style={styles.toggleText}>{isOpen ? '收起' : '展开'}</Text>
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={10} color={colors.textFaint} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: space.medium },
  aboveToggle: { paddingBottom: 0 },
  text: { fontSize: fontSize.body, lineHeight: LINE_HEIGHT, color: colors.textSoft },
  toggle: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  toggleText: { fontSize: fontSize.small, color: colors.textFaint },
});
