/*
 * Holds the state of both preference pages and saves whatever has changed with a single button.
 * useLikes and useDislikes each tell whether they have changed and how to save themselves; the
 * form runs the changed ones in turn through one sender, which also locks both pages while it is
 * busy.
 */
import { observer } from 'mobx-react';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { rootStores } from '@/stores';
import { StepPager } from '../kit/StepPager';
import { DislikesPage } from './DislikesPage';
import { LikesPage } from './LikesPage';
import { useDislikes } from './useDislikes';
import { useLikes } from './useLikes';

/** Both pages of preferences, which one button saves. */
export const PreferencesForm = observer(({ index }: { index: number }) => {
  const likes = useLikes();
  const dislikes = useDislikes();
  const sender = useSender();
  // An emptied list of likes doesn't count as changed, so it is never sent.
  const unsaved = [likes, dislikes].filter(({ hasChanged }) => hasChanged);

  function save() {
    if (!requireSignIn()) return;
    const saveAll = async () => {
      // Each is a request of its own. After a failure only the rest is still to be saved.
      for (const part of unsaved) await part.save();
    };
    // If she has emptied her likes and changed her dislikes, the message says that the likes need
    // at least one choice and that the rest is saved. With emptied likes alone the button is
    // disabled and no message comes.
    const news = likes.isEmptied ? '“喜欢”至少选一项，其余已保存' : '保存成功';
    sender.run(saveAll, { onDone: () => rootStores.appStore.showToastWithOpacity(news) });
  }

  return (
    <>
      <StepPager index={index} isAnimated={false}>
        <LikesPage likes={likes} disabled={sender.isBusy} />
        <DislikesPage dislikes={dislikes} disabled={sender.isBusy} />
      </StepPager>
      <ActionBar>
        <ActionButton title="保存" disabled={unsaved.length === 0} sender={sender} onPress={save} />
      </ActionBar>
    </>
  );
});
