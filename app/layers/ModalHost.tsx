import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { backKey } from '../../common/platform/backKey';
import { layers } from '../../common/theme';
import { fadeTo } from '../../common/ui/fadeTo';
import type { RootStores } from '../../stores';
import { withStores } from '../../stores/withStores';

type Props = Pick<RootStores, 'modalStore'>;

/** Draws what `modalStore` holds over the whole app. Contents bring their own backdrop. */
export const ModalHost = withStores('modalStore')(({ modalStore }: Props) =>
  modalStore.modalVisible && modalStore.children ? (
    <ModalLayer modalStore={modalStore}>{modalStore.children}</ModalLayer>
  ) : null,
);

function ModalLayer({ modalStore, children }: PropsWithChildren<Props>) {
  const [opacity] = useState(() => new Animated.Value(modalStore.animationType === 'fade' ? 0 : 1));

  useEffect(() => {
    fadeTo(opacity, 1);
  }, [opacity]);

  useEffect(
    () =>
      backKey.listen(() => {
        if (modalStore.isAllowCancel) modalStore.hide();
        // Taken either way: the screen below must not go back.
        return true;
      }),
    [modalStore],
  );

  return (
    <Animated.View aria-modal style={[StyleSheet.absoluteFill, styles.layer, { opacity }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: layers.modal },
});
