import { type ReactElement, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useInsets } from '@/common/ui/edges/useInsets';
import { fadeTo } from '@/common/ui/motion/fadeTo';
import { rootStores } from '@/stores';
import { ANIMATION_TYPES } from '@/stores/app/panelAnimations';
import { HEADER } from '../member/headerGeometry';
import { getLoadedHome } from '../tab/useLaterHome';

/** Opens and closes the forecast under the header, and turns the arrow beside the city with it. */
export function useForecastPanel(isSticky: boolean, onChangeCity: () => void) {
  const top = useInsets().top + (isSticky ? HEADER.barHeight : HEADER.contentTop);
  const shown = useRef<ReactElement>(null);
  const [turn] = useState(() => new Animated.Value(0));
  const [rotate] = useState(() =>
    turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }),
  );

  function close(content: ReactElement) {
    if (shown.current !== content) return;
    shown.current = null;
    fadeTo(turn, 0, 500);
    // Only the forecast: a customer card may have taken its place.
    rootStores.panelStore.hide(content);
  }

  function toggle() {
    if (shown.current) return close(shown.current);
    const later = getLoadedHome();
    if (!later) return;

    const content: ReactElement = (
      <later.WeatherForecastPanel
        onHiddenPanel={() => close(content)}
        onClickChangeCity={() => {
          close(content);
          onChangeCity();
        }}
      />
    );
    shown.current = content;
    fadeTo(turn, 1);
    rootStores.panelStore.show(content, {
      animationType: ANIMATION_TYPES.FADE_OUT,
      // The pointer stands above the panel's edge.
      style: { top, overflow: 'visible' },
    });
  }

  return { toggle, rotate };
}
