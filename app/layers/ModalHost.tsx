import { observer } from 'mobx-react';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { layers } from '@/common/theme';
import { ModalView } from '@/common/ui/layers/ModalView';
import { fadeTo } from '@/common/ui/motion/fadeTo';
import { backKey } from '@/platform/device/backKey';
import { rootStores } from '@/stores';

const DOUBLE_TAP_MS = 300;

/** Draws what `modalStore` holds over the whole app. Contents bring their own backdrop. */
export const ModalHost = observer(() => {
  const { modalVisible, children, contentKey } = rootStores.modalStore;
  const shownKey = modalVisible && children ? contentKey : null;
  const hasJustTakenOver = useHasJustTakenOver(shownKey);
  if (shownKey === null) return null;

  return (
    <>
      <ModalLayer key={shownKey}>{children}</ModalLayer>
      {/* The second half of a double tap would answer an alert that nobody has read. */}
      {hasJustTakenOver && <View style={[StyleSheet.absoluteFill, styles.layer]} />}
    </>
  );
});

/** True for a moment when a content follows closely on another. */
function useHasJustTakenOver(shownKey: number | null) {
  const [settledKey, setSettledKey] = useState(shownKey);
  if (settledKey === null && shownKey !== null) setSettledKey(shownKey);

  useEffect(() => {
    if (settledKey === shownKey) return;
    const timer = setTimeout(() => setSettledKey(shownKey), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [settledKey, shownKey]);

  return settledKey !== shownKey;
}

function ModalLayer({ children }: PropsWithChildren) {
  const { currentCustomerStore, modalStore } = rootStores;
  const [opacity] = useState(() => new Animated.Value(modalStore.animationType === 'fade' ? 0 : 1));

  useEffect(() => {
    fadeTo(opacity, 1);
  }, [opacity]);

  useEffect(
    () =>
      backKey.listen(() => {
        // The form lies above this layer.
        if (currentCustomerStore.loginModalVisible) return false;
        if (modalStore.isAllowCancel) modalStore.hide();
        // Taken either way: the screen below must not go back.
        return true;
      }),
    [currentCustomerStore, modalStore],
  );

  return (
    <ModalView level={layers.modal} style={[StyleSheet.absoluteFill, styles.layer, { opacity }]}>
      {children}
    </ModalView>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: layers.modal },
});
