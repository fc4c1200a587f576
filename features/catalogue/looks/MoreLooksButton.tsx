/*
 * Draws the pill that folds or unfolds the looks of a sub-theme.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';

/**
 * It keeps no state: the caller says whether the section is open and changes that in onPress, and
 * the label, the chevron and aria-expanded follow together.
 */
export function MoreLooksButton({ isOpened, onPress }: { isOpened: boolean; onPress(): void }) {
  return (
    <Touchable aria-expanded={isOpened} style={styles.button} onPress={onPress}>
      <Text style={styles.title}>{isOpened ? '收起' : '查看更多LOOK'}</Text>
      <Icon name={isOpened ? 'chevron-up' : 'chevron-down'} size={10} color={colors.textSoft} />
    </Touchable>
  );
}

/**
 * The radius is half of the height of 36, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: {
    width: 150,
    height: 36,
    marginTop: 31,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: 18,
  },
  title: { fontSize: 13, color: colors.textSoft },
});
