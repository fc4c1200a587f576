import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { backKey } from '@/platform/device/backKey';
import { rootStores } from '@/stores';
import { colors, fontSize } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { Text } from '../ui/text/Text';

const LET_GO_AFTER_MS = 30_000;

/**
 * Holds a view in the modal layer while she waits. Returns the function that takes it away, which
 * leaves a later dialog alone. After 30 s a tap or the back key dismisses the view in any
 * case. What she waits for goes on.
 */
export function showWaitingNotice(view: ReactNode, { allowCancel = false } = {}): () => void {
  const { modalStore } = rootStores;
  const hide = () => modalStore.hide(notice);
  const notice = <WaitingNotice onDismiss={hide}>{view}</WaitingNotice>;
  modalStore.show(notice, allowCancel);
  return hide;
}

function WaitingNotice({ onDismiss, children }: PropsWithChildren<{ onDismiss(): void }>) {
  const [isOverdue, setIsOverdue] = useState(false);

  useEffect(() => {
    if (isOverdue) {
      return backKey.listen(() => {
        onDismiss();
        return true;
      });
    }
    const timer = setTimeout(() => setIsOverdue(true), LET_GO_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isOverdue, onDismiss]);

  return (
    <>
      {children}
      {isOverdue && (
        <Touchable
          activeOpacity={1}
          style={[StyleSheet.absoluteFill, styles.way]}
          onPress={onDismiss}
        >
          <Text style={styles.hint}>轻触屏幕关闭</Text>
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  way: { alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 120 },
  hint: {
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 14,
    fontSize: fontSize.small,
    color: colors.white,
    backgroundColor: colors.dim,
  },
});
