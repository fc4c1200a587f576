/*
 * Draws a card over a dimmed backdrop: picture and title, then the message or a component in its
 * place, then a row of buttons. The buttons are put together from `cancel` and `other` before
 * drawing, so that the row is never empty. The card's height is limited, and the middle part gives
 * way first.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '../../theme';
import { AlertButton, type AlertButtonProps } from '../buttons/AlertButton';
import { Touchable } from '../buttons/Touchable';
import { AppImage, type PictureSource } from '../pictures/AppImage';
import { Icon } from '../pictures/Icon';
import { scaleSize } from '../scaleSize';
import { Text } from '../text/Text';
import { Backdrop } from './Backdrop';
import { useCloseModal } from './useCloseModal';

export interface CustomAlertViewProps {
  /**
   * Also the dialog's name for screen readers.
   */
  title?: string | null;
  /** The texts of a list follow each other without a gap. */
  message?: string | readonly (string | null | undefined)[] | null;
  /** Drawn in place of the message. */
  messageComponent?: ReactNode;
  /**
   * Applies to the box around the message or its replacement.
   */
  messageComponentStyle?: StyleProp<ViewStyle>;
  /**
   * Has no effect when `messageComponent` is drawn.
   */
  messageTextStyle?: StyleProp<TextStyle>;
  /**
   * With a picture the header starts 40 down, with just a title 20, with neither 0.
   */
  image?: PictureSource | null;
  imageStyle?: StyleProp<ViewStyle>;
  showCloseIcon?: boolean;
  /** The first button. With neither this nor `other` there is one that says "取消". */
  cancel?: AlertButtonProps | null;
  /**
   * Drawn after `cancel`, in the given order. If it has entries and `cancel` is missing, no "取消"
   * is added.
   */
  other?: readonly AlertButtonProps[] | null;
}

/** The app's dialog, for `modalStore.show`. Each of its buttons closes it. */
export function CustomAlertView({
  title,
  message,
  messageComponent,
  messageComponentStyle,
  messageTextStyle,
  image,
  imageStyle,
  showCloseIcon,
  cancel,
  other,
}: CustomAlertViewProps) {
  const closeModal = useCloseModal();
  // An empty `other` counts as none: `[]` without `cancel` gives the one default button, while a
  // single entry gives just that entry.
  const first = cancel ?? (other?.length ? null : { title: '取消' });
  // Only the first button falls back to the type "cancel"; those of `other` keep what they bring.
  // A `cancel` with its own type keeps it as well.
  const buttons = [
    ...(first ? [{ ...first, type: first.type ?? 'cancel' }] : []),
    ...(other ?? []),
  ];

  return (
    <Backdrop opacity={0.75}>
      <View role="alertdialog" aria-label={title ?? undefined} style={styles.card}>
        <View style={[styles.header, { paddingTop: image ? 40 : title ? 20 : 0 }]}>
          {!!image && <AppImage source={image} style={imageStyle} />}
          {!!title && <Text style={styles.title}>{title}</Text>}
        </View>
        <View style={[styles.body, messageComponentStyle]}>
          {messageComponent || (
            <ScrollView alwaysBounceVertical={false}>
              <Text style={[styles.message, !title && !image && styles.lone, messageTextStyle]}>
                {message}
              </Text>
            </ScrollView>
          )}
        </View>
        {showCloseIcon && (
          <Touchable aria-label="关闭" style={styles.close} onPress={closeModal}>
            <Icon name="close" size={28} color="#999" />
          </Touchable>
        )}
        <View style={styles.buttons}>
          {buttons.map((button, place) => (
            <AlertButton key={place} {...button} style={place > 0 && styles.divided} />
          ))}
        </View>
      </View>
    </Backdrop>
  );
}

const LINE = '#f2f2f2';

/**
 * `body` may shrink while the card stops at 85% of its parent, so a long message scrolls and the
 * buttons stay in sight. `lone` makes up for the missing header when there is neither title nor
 * picture.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSize(314),
    maxHeight: '85%',
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  header: { alignItems: 'center', paddingHorizontal: 24, paddingBottom: 16 },
  title: {
    marginTop: 12,
    fontSize: 16,
    fontWeight: '700',
    color: colors.text,
    textAlign: 'center',
  },
  body: { flexShrink: 1, paddingHorizontal: 13 },
  message: {
    alignSelf: 'center',
    width: scaleSize(268),
    marginBottom: scaleSize(25),
    fontSize: scaleSize(14),
    lineHeight: scaleSize(22),
    letterSpacing: 0.4,
    color: colors.textSoft,
    textAlign: 'center',
  },
  lone: { marginTop: scaleSize(28), lineHeight: scaleSize(24) },
  close: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: scaleSize(30),
    height: scaleSize(30),
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttons: { flexDirection: 'row', height: scaleSize(42), borderTopWidth: 1, borderColor: LINE },
  divided: { borderLeftWidth: 1, borderColor: LINE },
});
