/*
 * Checks that answers reach the like and follow state only if their request is recent enough. It
 * runs the real stores and toggles against a fake service, and stamps each made-up answer with a
 * request age through ask.
 */
import { answerAge } from '@/api/answerAge';
import { connectGateway } from '@/api/connectGateway';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { fakeService } from '@/testing/fakeService';
import { checkIsFollow, toggleFollowCustomer } from './follow/toggleFollowCustomer';
import { toggleLike } from './likes/toggleLike';
import { recordPosts } from './recordPosts';

connectGateway({ ...rootStores, session });

const post = { id: 1, liked: false, likes_count: 3, customer: { id: 7, is_follow: true } };

/** An answer whose request leaves now. */
function ask(posts: object[]) {
  // The age is noted for this very array, so recordPosts must be given the same object and not a
  // copy.
  answerAge.note({ summary: { posts } }, answerAge.next());
  return posts as (typeof post)[];
}

test('a list that was asked for before she tapped undoes neither her like nor her parting', async () => {
  rootStores.currentCustomerStore.id = '1';
  const service = fakeService();
  const seen = () => [rootStores.customerPhotosStore.getLikeStatus(1), checkIsFollow(7)];
  recordPosts(ask([post]));
  expect(seen()).toMatchObject([{ liked: false, likes_count: 3 }, true]);

  // Both requests count as sent before the taps, though their answers are recorded after them.
  const late = ask([post]);
  const lateAround = ask([{ id: 2, related: [post] }]);
  toggleLike(1);
  toggleFollowCustomer(7);
  const taken = { id: '1', customer: null, liked: true, likes_count: 5, like_customers: [] };
  await service.answer('LikeCustomerPhoto', { LikeCustomerPhoto: { customer_photo: taken } });
  await service.answer('DisableCustomerFollow', { DisableCustomerFollow: { success: true } });
  recordPosts(late);
  // The post lies inside another one's related list, which has no age of its own; the outer list
  // is passed first to supply it.
  recordPosts(lateAround, [post]);
  expect(seen()).toMatchObject([{ liked: true, likes_count: 5 }, false]);

  // A request made after the taps is believed again, even where it reverses them: the like goes
  // and the follow returns.
  recordPosts(ask([post]));
  expect(seen()).toMatchObject([{ liked: false, likes_count: 3 }, true]);
});
