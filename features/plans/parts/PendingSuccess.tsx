/*
 * Puts up a waiting notice and hands its caller the means to steer it. The view is made once and
 * then belongs to the notice, so a MobX box shared with it carries the later change from waiting
 * to success.
 */
import { type IObservableValue, observable } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import { ToastView } from '@/common/ui/layers/ToastView';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import { pendingAnimation, SUCCESS_FRAMES, WAITING_FRAMES } from './pendingAnimation';

const PendingSuccess = observer(({ isDone }: { isDone: IObservableValue<boolean> }) => (
  <Backdrop opacity={0.35}>
    <View role="progressbar" aria-label="正在确认">
      <VectorAnimation
        loop
        source={pendingAnimation}
        frames={isDone.get() ? SUCCESS_FRAMES : WAITING_FRAMES}
        style={styles.animation}
      />
    </View>
  </Backdrop>
));

/** Covers the app while the service confirms a purchase or a change. She may dismiss it. */
export function showPendingSuccess(text?: string) {
  // Made anew for each call, so one notice's success can't show in another.
  const isDone = observable.box(false);
  // A text brings a plain toast, which doesn't read the box, so `playSuccess` changes nothing
  // there. An empty text counts as none.
  const view = text ? <ToastView message={text} dim={0.5} /> : <PendingSuccess isDone={isDone} />;
  const hide = showWaitingNotice(view, { allowCancel: true });
  // `playSuccess` switches the frames, which go on looping; taking the notice away is left to the
  // caller, through `hide`.
  return { playSuccess: () => isDone.set(true), hide };
}

export type Pending = ReturnType<typeof showPendingSuccess>;

const styles = StyleSheet.create({
  animation: { width: 150, height: 150 },
});
