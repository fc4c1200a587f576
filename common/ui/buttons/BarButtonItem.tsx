import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, space } from '../../theme';
import { usePulse } from '../motion/usePulse';
import { AppImage, type PictureSource } from '../pictures/AppImage';
import { Icon, SearchIcon, ShareIcon } from '../pictures/Icon';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

interface Props {
  buttonType?: 'default' | 'back' | 'back-down' | 'share' | 'close' | 'search';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** A default button shows its children, else its title, else its image. */
  children?: ReactNode;
  title?: string | null;
  image?: PictureSource | null;
  /** For a default button without a text. */
  'aria-label'?: string;
  arrowColor?: string;
  /** A share button pulses until it is tapped. Read once, when the button is first drawn. */
  animated?: boolean;
}

/** A button for a side of the `NavigationBar`. */
export function BarButtonItem({ buttonType = 'default', ...props }: Props) {
  const { children, title, image, arrowColor } = props;
  switch (buttonType) {
    case 'default':
      return (
        <TouchArea {...props} shape={styles.plain}>
          {children ||
            (!!title && (
              <Text numberOfLines={1} style={styles.title}>
                {title}
              </Text>
            )) ||
            (!!image && <AppImage source={image} style={styles.image} />)}
        </TouchArea>
      );
    case 'back':
    case 'back-down':
      return (
        <TouchArea aria-label="返回按钮" {...props} shape={styles.sign}>
          <Icon
            name={buttonType === 'back' ? 'chevron-left' : 'chevron-down'}
            size={20}
            color={arrowColor}
          />
        </TouchArea>
      );
    case 'close':
      return (
        <TouchArea aria-label="关闭按钮" {...props} shape={styles.sign}>
          <Icon name="close" size={30} color={arrowColor ?? '#000'} />
        </TouchArea>
      );
    case 'share':
      return <ShareButton {...props} />;
    case 'search':
      return (
        <TouchArea {...props} shape={styles.pill}>
          <SearchIcon />
          <Text style={styles.search}>搜索</Text>
        </TouchArea>
      );
    default:
      return null;
  }
}

function ShareButton({ animated, onPress, ...props }: Props) {
  const { scale, stopAnimated } = usePulse(animated);
  const _onPress = () => {
    stopAnimated();
    onPress?.();
  };
  return (
    <TouchArea aria-label="分享" {...props} shape={styles.sign} onPress={_onPress}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <ShareIcon />
      </Animated.View>
    </TouchArea>
  );
}

function TouchArea({ shape, style, onPress, children, ...props }: Props & { shape: ViewStyle }) {
  return (
    <Touchable
      activeOpacity={0.5}
      aria-label={props['aria-label']}
      style={[shape, style]}
      onPress={onPress}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  plain: { minWidth: 35, minHeight: 35, alignItems: 'center', justifyContent: 'center' },
  sign: {
    width: 50,
    height: 44,
    paddingLeft: 20,
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  pill: {
    width: 66,
    height: 28,
    marginLeft: 16,
    marginBottom: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 14,
    backgroundColor: '#f3f3f3',
  },
  title: { paddingHorizontal: space.small, fontSize: 15, color: '#666' },
  image: { width: 20, height: 20 },
  search: { fontSize: 13, color: colors.textSoft },
});
