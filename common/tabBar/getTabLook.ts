import type { TabbarItem } from '@/stores/app/AppStore';

export interface TabButton {
  /** The label, and the name by which the service restyles the button. */
  title: string;
  /** The label while another tab is focused, where that differs. */
  normalTitle?: string;
  normalIcon: number;
  selectedIcon: number;
  /** Runs before the tab's own press. */
  pressAction?: () => void;
}

/** How a tab's button looks: built in, but for what the service's item for it sets. */
export function getTabLook(button: TabButton, isFocused: boolean, items: readonly TabbarItem[]) {
  const label = isFocused ? button.title : (button.normalTitle ?? button.title);
  const item = items.find((entry) =>
    [button.title, label].includes(entry?.json_config?.title ?? ''),
  );
  const config = item?.json_config;

  // The service's values count in pairs only, else a button could look the same in both states.
  const ofPair = (normal?: string | null, focused?: string | null) =>
    normal && focused ? (isFocused ? focused : normal) : undefined;
  const uri = ofPair(item?.image_url, item?.image_2_url);

  return {
    label,
    icon: uri ? { uri } : isFocused ? button.selectedIcon : button.normalIcon,
    color: ofPair(config?.color, config?.light_color) ?? (isFocused ? '#000' : '#bbb'),
    backgroundColor: ofPair(config?.background_color, config?.light_background_color),
  };
}
