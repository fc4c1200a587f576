/*
 * Draws one tab of the bottom bar as an icon above a label. `getTabLook` works out icon, label and
 * colours from the button, its focus and the store's `tabbarItems`, while the navigator supplies
 * the style and the press handler.
 */
import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { Pressable, StyleSheet } from 'react-native';
import type { RootStores } from '@/stores';
import { withStores } from '@/stores/withStores';
import { device } from '../platform/device/device';
import { fontSize } from '../theme';
import { AppImage } from '../ui/AppImage';
import { Text } from '../ui/Text';
import { getTabLook, type TabButton } from './getTabLook';

/**
 * `appStore` comes from `withStores` below; whoever draws the exported button passes the rest.
 */
type Props = Pick<RootStores, 'appStore'> &
  Pick<BottomTabBarButtonProps, 'style' | 'onPress'> & { button: TabButton; isFocused: boolean };

function TabBarButtonView({ appStore, button, isFocused, style, onPress }: Props) {
  const look = getTabLook(button, isFocused, appStore.tabbarItems);
  return (
    <Pressable
      role="tab"
      aria-selected={isFocused}
      style={[style, styles.button, { backgroundColor: look.backgroundColor }]}
      onPress={(event) => {
        // The button's own action runs first, before the navigator's handler gets the press.
        // Either may be missing, and a tab that already has the focus runs them as well.
        button.pressAction?.();
        onPress?.(event);
      }}
    >
      <AppImage source={look.icon} style={styles.icon} description={`${button.title}图标`} />
      <Text style={[styles.label, { color: look.color }]}>{look.label}</Text>
    </Pressable>
  );
}

export const TabBarButton = withStores('appStore')(TabBarButtonView);

const styles = StyleSheet.create({
  button: { padding: 0, justifyContent: 'center' },
  icon: {
    width: 24,
    height: 24,
    marginTop: 5,
    marginRight: 2,
    marginBottom: device.os === 'ios' ? 4 : 2,
  },
  label: {
    marginBottom: 3,
    marginLeft: device.isPad ? 20 : 0,
    fontSize: fontSize.small,
    textAlign: 'center',
  },
});
