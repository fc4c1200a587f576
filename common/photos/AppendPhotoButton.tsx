/*
 * Draws a pressable tile showing the add picture and leaves what a press does to its owner.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '../ui/buttons/Touchable';
import { AppImage } from '../ui/pictures/AppImage';

interface Props {
  onPress?: () => void;
  /** The tile's size and shape. */
  itemStyle?: StyleProp<ViewStyle>;
}

/** The plain add tile of a photo row. */
export function AppendPhotoButton({ onPress, itemStyle }: Props) {
  return (
    <Touchable aria-label="添加照片" style={[styles.button, itemStyle]} onPress={onPress}>
      <AppImage
        source={require('@/assets/images/photos/add_photo.svg')}
        resizeMode="contain"
        style={styles.picture}
      />
    </Touchable>
  );
}

/**
 * The caller's style comes after this one in the array, so 90 by 120 and the margins hold only
 * where itemStyle sets nothing else.
 */
const styles = StyleSheet.create({
  button: { width: 90, height: 120, marginRight: 12, marginBottom: 12 },
  picture: { flex: 1 },
});
