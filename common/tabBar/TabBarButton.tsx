/*
 * Draws one tab of the tab bar. `getTabLook` turns the button, its focus and the store's
 * `tabbarItems` into icon, label and colours; as an observer, the component is drawn anew when the
 * items it has read change. A touch goes to the button's own action and then to the navigator.
 */
import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { device } from '@/platform/device/device';
import { rootStores } from '@/stores';
import { fontSize } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { AppImage } from '../ui/pictures/AppImage';
import { Text } from '../ui/text/Text';
import { getTabLook, type TabButton } from './getTabLook';

type Props = Pick<BottomTabBarButtonProps, 'style' | 'onPress'> & {
  button: TabButton;
  isFocused: boolean;
};

export const TabBarButton = observer(({ button, isFocused, style, onPress }: Props) => {
  const { appStore } = rootStores;
  const look = getTabLook(button, isFocused, appStore.tabbarItems);
  return (
    <Touchable
      role="tab"
      aria-selected={isFocused}
      style={[style, styles.button, { backgroundColor: look.backgroundColor }]}
      onTouch={(touch) => {
        // Runs before the navigator's `onPress`: if it throws, the navigator does not hear of the
        // touch.
        button.pressAction?.();
        onPress?.(touch);
      }}
    >
      <AppImage source={look.icon} style={styles.icon} description={`${button.title}图标`} />
      <Text style={[styles.label, { color: look.color }]}>{look.label}</Text>
    </Touchable>
  );
});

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
