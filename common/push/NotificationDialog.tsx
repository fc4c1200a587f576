/*
 * Draws a card with a picture, a title and a description, whose main button closes the modal and
 * leads to the permission settings. A second button in the corner just closes it. Both go through
 * the same close function from the modal layer, and the dialog keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { RNMivoraIntent } from '@/platform/sdk/RNMivoraIntent';
import { colors, fontSize } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { Backdrop } from '../ui/layers/Backdrop';
import { useCloseModal } from '../ui/layers/useCloseModal';
import { AppImage } from '../ui/pictures/AppImage';
import { Icon } from '../ui/pictures/Icon';
import { scaleSize } from '../ui/scaleSize';
import { Text } from '../ui/text/Text';

export interface NotificationDialogProps {
  /**
   * Also names the dialog for screen readers, so it should make sense without the description.
   */
  title: string;
  description: string;
  /** "EXPRESS" has a picture of its own. */
  type?: string;
}

/** Leads to the system's notification settings. For the modal layer. */
export function NotificationDialog({ title, description, type }: NotificationDialogProps) {
  const closeModal = useCloseModal();
  // Each picture needs a require of its own with a literal path, because the bundler finds assets
  // without running the code. A type that is missing or unknown gets the general picture.
  const picture =
    type === 'EXPRESS'
      ? require('@/assets/images/notification/express.svg')
      : require('@/assets/images/notification/general.svg');

  // The settings call is handed to closeModal as a callback and not called here, which leaves its
  // timing to the modal layer.
  return (
    <Backdrop opacity={0.5}>
      <View role="alertdialog" aria-label={title} style={styles.dialog}>
        <View style={styles.card}>
          <AppImage source={picture} style={styles.picture} />
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.description}>{description}</Text>
          <Touchable
            style={styles.button}
            onPress={() => closeModal(RNMivoraIntent.gotoPermissionSetting)}
          >
            <Text style={styles.buttonTitle}>去设置</Text>
          </Touchable>
        </View>
        <Touchable aria-label="关闭" style={styles.close} onPress={closeModal}>
          <Icon name="close-circle" size={CLOSE_SIZE} color={colors.white} />
        </Touchable>
      </View>
    </Backdrop>
  );
}

/**
 * Both the icon's size and the padding around the card, so the icon fits exactly into the strip of
 * 35 points above the card. It has to stand before the styles, which read it as soon as the module
 * loads.
 */
const CLOSE_SIZE = 35;

const styles = StyleSheet.create({
  // The room for the close button, the same on all sides so that the card stays in the middle.
  dialog: { padding: CLOSE_SIZE },
  card: {
    width: scaleSize(249),
    alignItems: 'center',
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  picture: { alignSelf: 'stretch', height: scaleSize(138) },
  title: {
    marginTop: 22,
    marginHorizontal: 12,
    fontSize: fontSize.body,
    fontWeight: '700',
    color: colors.textSoft,
    textAlign: 'center',
  },
  description: {
    marginTop: 8,
    marginHorizontal: 12,
    fontSize: fontSize.small,
    lineHeight: 18,
    color: colors.textFaint,
    textAlign: 'center',
  },
  button: {
    width: scaleSize(178),
    height: scaleSize(40),
    marginVertical: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(20),
    backgroundColor: colors.accent,
  },
  buttonTitle: { fontSize: fontSize.body, color: colors.white },
  close: { position: 'absolute', top: 0, right: 6 },
});
