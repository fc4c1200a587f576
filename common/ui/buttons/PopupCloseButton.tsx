/*
 * Pins a tappable icon to its parent's corner, outside the normal layout, so its siblings don't
 * move.
 */
import { StyleSheet } from 'react-native';
import { colors } from '../../theme';
import { Icon } from '../pictures/Icon';
import { Touchable } from './Touchable';

/** The white cross in the top right corner of its parent. */
export function PopupCloseButton({ size = 30, onPress }: { size?: number; onPress: () => void }) {
  return (
    <Touchable aria-label="关闭" style={styles.area} onPress={onPress}>
      <Icon name="close-circle" size={size} color={colors.white} />
    </Touchable>
  );
}

/**
 * The area stays 60 by 60 whatever `size` is; at the default 30 the icon has 15 points around it.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
