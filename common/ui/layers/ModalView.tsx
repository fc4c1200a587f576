import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { type ComponentProps, type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

/** The open ones of the app's own layers, back to front. */
const openLayers = observable.array<{ level: number }>([], { deep: false });

const reachIf = (isCovered: boolean) => (isCovered ? 'no-hide-descendants' : 'auto');

type Props = ComponentProps<typeof Animated.View> & {
  /** Its place in the app's `layers`. What lies over a part of one screen has none. */
  level?: number;
  /** False while the rest of the app stays in use. */
  isModal?: boolean;
};

/**
 * The outermost view of whatever must be answered or closed first: screen readers stay in it.
 * Browsers go by `aria-modal` and iPhones by their own mark for it. Android knows neither, so there
 * all that lies behind is out of reach: the lower layers, and the screens by `BehindModals`.
 */
export const ModalView = observer(({ level, isModal = true, ...props }: Props) => {
  const [layer] = useState(() => ({ level: level ?? 0 }));

  useEffect(() => {
    if (!isModal || !layer.level) return;
    runInAction(() => {
      const above = openLayers.findIndex((other) => other.level > layer.level);
      openLayers.splice(above < 0 ? openLayers.length : above, 0, layer);
    });
    return () => runInAction(() => void openLayers.remove(layer));
  }, [layer, isModal]);

  const isCovered = openLayers.includes(layer) && openLayers.at(-1) !== layer;
  return (
    <Animated.View
      {...props}
      aria-modal={isModal}
      accessibilityViewIsModal={isModal}
      importantForAccessibility={reachIf(isCovered)}
    />
  );
});

/** Holds the screens under the app's layers, or what a `ModalView` within a screen covers. */
export const BehindModals = observer(
  ({ isCovered = openLayers.length > 0, children }: PropsWithChildren<{ isCovered?: boolean }>) => (
    // Else the native view would come and go with the layers, and its screens be put in anew.
    <View collapsable={false} importantForAccessibility={reachIf(isCovered)} style={styles.screens}>
      {children}
    </View>
  ),
);

const styles = StyleSheet.create({ screens: { flex: 1 } });
