/*
 * Wraps the shared post form for use without a tote: `usePostForm` gets no garment, and the form
 * is shown as unlimited. After a successful post it shows a toast, announces the change and goes
 * back.
 */
import { observer } from 'mobx-react';
import { postsChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { rootStores } from '@/stores';
import { PostForm } from './form/PostForm';
import { usePostForm } from './form/usePostForm';

/** A post of the platform's own people, which is tied to no tote. */
export default observer(function StylistContainer({ navigation }: ScreenProps<'Stylist'>) {
  const form = usePostForm();

  function finish() {
    rootStores.appStore.showToastWithOpacity('晒单成功');
    postsChanged();
    navigation.goBack();
  }

  return (
    <PostForm
      form={form}
      isUnlimited
      rewardText="被评为精选并推荐到首页后，你会获得"
      onSubmit={() => form.submit(finish)}
    />
  );
});
