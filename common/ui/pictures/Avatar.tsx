import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { AppImage, type PictureSource } from './AppImage';
import { getRoleMark, type Role } from './roleMarks';

const DEFAULT_AVATAR: number = require('@/assets/images/avatar/default_avatar.svg');
const LABEL_SHAPE = 36 / 152;
const SMALLEST_BADGE = 10;

interface Props {
  url?: string | null;
  size?: number;
  customer?: { role?: Role | null } | null;
  /** Marks the role with a label across the lower edge instead of a badge. */
  showTag?: boolean;
  /** The badge, whatever the role. */
  iconSource?: PictureSource | null;
  onPress?: (() => void) | null;
  style?: StyleProp<ViewStyle>;
}

/** A customer's round picture, with the mark of her role in the community. */
export function Avatar({ url, size = 80, customer, showTag, iconSource, onPress, style }: Props) {
  const area = [{ width: size, height: size }, style];
  const content = (
    <>
      <AppImage
        source={url ? { uri: url } : DEFAULT_AVATAR}
        description="头像"
        style={[styles.picture, { borderRadius: Math.floor(size / 2) }]}
      />
      {showTag ? (
        <RoleTag size={size} role={customer?.role} style={styles.tag} />
      ) : (
        <RoleBadge size={Math.floor(size / 3.5)} iconSource={iconSource} role={customer?.role} />
      )}
    </>
  );

  // A disabled button would, in a browser, keep the tap from the card around it.
  if (!onPress) return <View style={area}>{content}</View>;
  return (
    <Touchable aria-label="头像" style={area} onPress={onPress}>
      {content}
    </Touchable>
  );
}

interface MarkProps {
  size?: number;
  role?: Role | null;
}

/** Sits in the lower right corner of its parent. */
export function RoleBadge({ size = 0, iconSource, role }: MarkProps & Pick<Props, 'iconSource'>) {
  const source = iconSource || getRoleMark(role)?.icon;
  if (!source) return null;
  const side = Math.max(size, SMALLEST_BADGE);
  return (
    <AppImage
      source={source}
      description={iconSource ? '徽章' : getRoleMark(role)?.name}
      resizeMode="contain"
      style={[styles.badge, { width: side, height: side }]}
    />
  );
}

export function RoleTag({ size = 76, role, style }: MarkProps & Pick<Props, 'style'>) {
  const mark = getRoleMark(role);
  if (!mark) return null;
  return (
    <AppImage
      source={mark.label}
      description={mark.name}
      style={[{ width: size, height: size * LABEL_SHAPE }, style]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  tag: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  badge: { position: 'absolute', right: 0, bottom: 0, zIndex: 1 },
});
