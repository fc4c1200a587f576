/*
 * Draws a picture that can be pressed, with an optional badge in its top right corner. It keeps no
 * state: the parent passes the badge and places the whole button through style.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { AppImage, type PictureSource } from '../ui/pictures/AppImage';
import { Text } from '../ui/text/Text';

interface Props {
  source: PictureSource;
  onClick(): void;
  /** Nothing shows for an empty text or 0. */
  badge?: string | number | null;
  /** Places the button. */
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

/** A picture button that floats over a list. */
export function FloatBadgeButton({ source, onClick, badge, style, 'aria-label': label }: Props) {
  // The double negation matters for 0: a bare 0 would be handed on as a child outside a Text,
  // which React Native rejects. The text '0' isn't empty, so it does show.
  return (
    <Touchable aria-label={label} style={style} onPress={onClick}>
      <AppImage source={source} style={styles.picture} />
      {!!badge && (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{badge}</Text>
        </View>
      )}
    </Touchable>
  );
}

/**
 * The badge's minWidth equals its height, so a single digit sits in a circle, and longer text
 * widens it to a pill.
 */
const styles = StyleSheet.create({
  picture: { width: 52, height: 52 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.accent,
    backgroundColor: colors.white,
  },
  badgeText: { fontSize: 12, lineHeight: 14, fontWeight: '700', color: colors.accent },
});
