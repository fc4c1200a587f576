import isEqual from 'lodash/isEqual';
import { rootStores } from '@/stores';

/**
 * Right before she commits herself: whether what she has read is still so, by a new answer. If not, she
 * is told to look again, and the screen has to show what has come. Take in `seen` only what she commits
 * herself to, and nothing that may change without harm.
 */
export async function stillHolds<Seen>(
  seen: Seen,
  askAgain: () => Promise<Seen>,
): Promise<boolean> {
  const holds = isEqual(seen, await askAgain());
  if (!holds) rootStores.appStore.showToastWithOpacity('内容有更新，请核对后再提交');
  return holds;
}
