/*
 * Draws one choice of the share panel, a picture above its title, and leaves the action to
 * `onPress`. The title also serves as the accessible label.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize, space } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { AppImage } from '../ui/pictures/AppImage';
import { Text } from '../ui/text/Text';

/**
 * The keys are the allowed kinds. `SharePanel` passes each `ShareChannel` on as a kind, so a new
 * channel needs an entry here; `Save` is the one that is no channel. Each `require` keeps a
 * literal path, because the bundler resolves it at build time.
 */
const LOOKS = {
  Friends: { title: '微信好友', picture: require('@/assets/images/share/wechatgroups.svg') },
  Groups: { title: '微信群', picture: require('@/assets/images/share/wechatcontacts.svg') },
  Timeline: { title: '朋友圈', picture: require('@/assets/images/share/wechatmoments.svg') },
  Save: { title: '保存图片', picture: require('@/assets/images/share/save_photo.svg') },
};

interface Props {
  kind: keyof typeof LOOKS;
  disabled?: boolean;
  onPress: () => void;
}

export function ShareButton({ kind, disabled, onPress }: Props) {
  const { title, picture } = LOOKS[kind];
  return (
    <Touchable
      activeOpacity={0.5}
      aria-label={title}
      disabled={disabled}
      style={[styles.button, disabled && styles.faded]}
      onPress={onPress}
    >
      <AppImage source={picture} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 72, alignItems: 'center', gap: space.small },
  faded: { opacity: 0.5 },
  picture: { width: 48, height: 48 },
  title: { fontSize: fontSize.small, lineHeight: 17, color: colors.textSoft },
});
