/*
 * Draws one chip of the filter panel. It keeps no state of its own: whether it is chosen follows
 * from selectedItems, and a tap only reports the key and its section, so the chip changes once the
 * owner passes a new selection.
 */
import { StyleSheet } from 'react-native';
import { UIScreen } from '@/stores/app/UIScreen';
import { colors, fontSize } from '../../../theme';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Text } from '../../../ui/text/Text';
import { chosenLook, chosenState } from '../chipLook';
import type { PanelSection } from './getPanelSections';

export interface FilterItemProps {
  title: string;
  keyName: string;
  section: PanelSection;
  selectedItems: readonly string[];
  disabled: boolean;
  didSelected: (key: string, section: PanelSection) => void;
}

export function FilterItem({
  title,
  keyName,
  section,
  selectedItems,
  disabled,
  didSelected,
}: FilterItemProps) {
  // A disabled chip neither looks chosen nor is announced as chosen, even while its key is in the
  // list.
  const isChosen = !disabled && selectedItems.includes(keyName);
  // A third of what remains of nine tenths of the window: a window 400 wide gives (360 - 100) / 3,
  // or about 87.
  const width = (0.9 * UIScreen.window.width - 100) / 3;
  return (
    <Touchable
      {...chosenState(isChosen)}
      disabled={disabled}
      style={[styles.chip, { width }, isChosen && chosenLook.pill]}
      onPress={() => didSelected(keyName, section)}
    >
      <Text
        numberOfLines={1}
        style={[styles.title, isChosen && chosenLook.text, disabled && styles.disabled]}
      >
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 32,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.wash,
    backgroundColor: colors.wash,
  },
  title: { fontSize: fontSize.small, color: colors.textSoft },
  disabled: { color: '#ccc' },
});
