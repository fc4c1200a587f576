/*
 * Takes customers through the community part of the app: tagging and publishing photos, keeping
 * drafts, liking and following, and reading the posts of others. Posting runs from picking photos
 * over the tagging screen to the form, where publish fills in the words and sends them. What the
 * app sent is then compared through variablesOf or inputsOf, and what it shows is looked for on
 * later screens. skipTaggingGuide has to run before the photos are picked, as the guide would
 * otherwise cover the tagging screen.
 */
import type { Locator } from 'playwright-core';
import type { App } from '../support/App';
import { Fingers } from '../support/Fingers';
import { HomeFeed } from '../support/HomeFeed';
import { journeys } from '../support/journeys';
import { ProductScreen } from '../support/ProductScreen';
import { pickPhotos } from '../support/pickPhotos';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const WORDS = '今天穿得很开心，同事都说好看';

/**
 * Screens beneath the one in front may hold the same controls, so only visible ones are counted.
 */
const shownRole = (app: App, role: 'checkbox' | 'progressbar') =>
  app.page.getByRole(role).filter({ visible: true });

/** As after an earlier post, so that the tagging screen opens without its guide. */
const skipTaggingGuide = (app: App) =>
  app.page.evaluate(async () => {
    (await window.workbench()).stores.guideStore.taggingCustomerPhotosGuideShowed = true;
  });

async function publish(app: App) {
  await app.page.getByLabel('晒单内容').fill(WORDS);
  // Progress bars stand for photos still uploading. Publishing waits until none is left.
  await app.until(async () => (await shownRole(app, 'progressbar').count()) === 0);
  await app.tap('button', '发布晒单赢好礼');
}

async function dragDown(app: App, target: Locator, distance: number) {
  // A trial tap touches nothing, but it waits until the element is visible, still and uncovered.
  // Measured earlier, the box could belong to a moving element.
  await target.tap({ trial: true });
  // boundingBox gives null for an element that is not shown, so it is asked again until there is a
  // box.
  const { x, y, width, height } = await app.until(() => target.boundingBox());
  const [left, top] = [x + width / 2, y + height / 2];
  await (await Fingers.on(app.page)).drag([
    [left, top],
    [left, top + distance],
  ]);
}

/** Where the tags' dots lie on the photo in front. */
const dotsOn = (photo: Locator) =>
  photo.evaluate((element) => {
    // Places are taken from the photo's own corner and rounded, so that dots on the tagging screen
    // can be compared with those on the published post, wherever each photo lies on the screen.
    const { left, top } = element.getBoundingClientRect();
    return [...(element.parentElement?.querySelectorAll('[aria-label=查看标记]') ?? [])].map(
      (dot) => {
        const place = dot.getBoundingClientRect();
        return [Math.round(place.left - left), Math.round(place.top - top)];
      },
    );
  });

const seesWords = (app: App) =>
  app.page.getByText(WORDS).filter({ visible: true }).first().waitFor();

journey(
  'she posts once through a failure and a lost answer, shares the poster, and reads the reply',
  async (app) => {
    await app.startAs('member');
    await app.openRoute('MyCustomerPhotos');
    await app.sees('曾经穿过');
    await app.shown('post-entry').first().getByText('去晒单').tap();
    // Must be set before the photos are picked. One upload fails, yet the post further down has to
    // contain all three addresses.
    await app.steer('next', { path: '/uploads', status: 500 });
    await skipTaggingGuide(app);
    await pickPhotos(app, 3);

    await shownRole(app, 'checkbox').nth(1).tap();
    await app.tap('button', '下一步');
    await app.tap('button', '去拖拽标签');
    // Moves the second garment's label straight down. The first stays at 0.5 of the photo's
    // height, and this one should end near 0.75.
    await dragDown(app, app.shown('sticker-label').last(), 115);
    const dots = await dotsOn(app.shown('tagged-photo'));
    await app.tap('button', '下一步');
    await app.arrivesAt('SubmitCustomerPhoto');
    await app.page.getByRole('checkbox', { name: '通勤' }).tap();

    await app.steer('next', { field: 'CreateCustomerPhoto', status: 500 });
    await publish(app);
    await app.until(async () => (await app.variablesOf('CreateCustomerPhoto')).length);
    // The failed answer must be in before the next steer is set and the button is tapped again, or
    // the two attempts would run into each other.
    await app.allAnswered();
    // Here the answer gets lost on its way. She must still see success and not be asked to post
    // again.
    await app.steer('next', { field: 'CreateCustomerPhoto', lost: true });
    await app.tap('button', '发布晒单赢好礼');
    await app.sees('晒单成功');
    const [failed, sent] = await app.variablesOf('CreateCustomerPhoto');
    const uploaded = { url: expect.stringContaining('/uploads/') };
    // closeTo with one digit accepts a difference below 0.05, so anything between 0.70 and 0.80
    // passes.
    const stickers = [{ product_id: '101', anchor_y: 0.5 }, { anchor_y: expect.closeTo(0.75, 1) }];
    // The second attempt has to send the same input as the failed one, with nothing lost or added.
    expect(sent).toEqual(failed);
    expect(sent).toMatchObject({
      input: {
        content: WORDS,
        photos: [{ ...uploaded, stickers }, uploaded, uploaded],
        products: [{ tote_product_id: '30071' }, { tote_product_id: '30072' }],
        style_tag_ids: ['1'],
        share_topic_id: '1',
      },
    });

    const poster = await app.until(() =>
      app.page.evaluate(async () => (await window.workbench()).stores.panelStore.shareImageUri),
    );
    // A blank card would be a small fraction of this.
    expect(poster.length).toBeGreaterThan(40_000);
    await app.tap('button', '朋友圈');
    await app.arrivesAt('MyCustomerPhotos');
    expect(await app.events('photos_submit_success_share')).toMatchObject([
      { buttonText: '朋友圈' },
    ]);
    await app.tap('button', '查看晒单');
    await seesWords(app);
    // The dots must lie where she dragged them, to the pixel.
    expect(await dotsOn(app.shown('full-post').getByLabel('查看大图').first())).toEqual(dots);
    await app.shown('author-link').tap();
    await app.tap('tab', '我的晒单');
    await seesWords(app);
    await ProductScreen.open(app, '101');
    await app.shown('product-post').getByText(WORDS).waitFor();

    await app.steer('do', { action: 'replyToPost', content: '配色真好看' });
    await app.page.reload();
    await app.tap('button', '你的晒单有新动态');
    await app.sees('配色真好看');
    await app.goBackTo('Home');
    // The notice on the home screen must go away once the reply has been read.
    await app.page.getByLabel('你的晒单有新动态').waitFor({ state: 'detached' });
    // The feed loads as it is scrolled, so each try moves 400 pixels further before looking for
    // the card.
    await app.until(async () => {
      await new HomeFeed(app).list.evaluate((element) => element.scrollBy(0, 400));
      return app.shown('post-card').getByText(WORDS).count();
    });
  },
);

journey(
  'each half-written post outlives the app and her session, until she signs out',
  async (app) => {
    /** Over whatever is open, as a push does. */
    const openForm = async (garment = 0) => {
      await app.page.evaluate(async () => (await window.workbench()).pushRoute('MyCustomerPhotos'));
      await app.shown('post-entry').nth(garment).getByText('去晒单').tap();
    };
    // Two forms can be open on top of each other, as openForm(1) comes over the first one. The
    // filter picks the one in front.
    const words = app.page.getByLabel('晒单内容').filter({ visible: true });
    const photos = app.page.getByLabel('删除照片').filter({ visible: true });

    await app.startAs('member');
    await openForm();
    await skipTaggingGuide(app);
    await pickPhotos(app, 2);
    await app.tap('button', '下一步');
    await words.fill(WORDS);
    await app.until(async () => (await shownRole(app, 'progressbar').count()) === 0);
    await openForm(1);
    await words.fill('第二件');

    // The session ends on the server's side, without her signing out, so both drafts must survive
    // the restart and the new sign-in.
    await app.steer('do', { action: 'endSession' });
    await app.page.reload();
    await app.tap('tab', '我的');
    await app.tap('button', '登入/注册');
    await new SignInForm(app).signInAs('member');
    await openForm();
    // The draft is filled in some time after the form opens, so its value is polled.
    await app.until(async () => (await words.inputValue()) === WORDS);
    expect(await photos.count()).toBe(2);

    // Gives up the draft of the first garment. That form must then be empty, while the second
    // garment's words are kept.
    await app.page.keyboard.press('Escape');
    await app.tap('button', '确认');
    await openForm();
    await words.waitFor();
    expect([await words.inputValue(), await photos.count()]).toEqual(['', 0]);
    await openForm(1);
    await app.until(async () => (await words.inputValue()) === '第二件');

    await app.page.reload();
    await app.openProfile();
    await app.tap('button', '退出登入');
    await app.until(async () => (await app.variablesOf('SignOutCustomer')).length);
    // The system ends the app before it has come to the guide.
    await app.page.reload();
    expect(await app.saved('customerPhotos')).toEqual({ unfinishedPost: [] });
  },
);

journey(
  'a post is asked about until it is published, and then closes with its poster',
  async (app) => {
    await app.startAs('member');
    await app.openRoute('MyCustomerPhotos');
    await app.shown('post-entry').first().getByText('去晒单').tap();
    await skipTaggingGuide(app);
    await pickPhotos(app, 1);
    await app.tap('button', '下一步');
    await app.openRoute('Home');
    await app.sees('现在退出将会丢失已编辑的内容');
    await app.tap('button', '取消');

    // Holds the answer back long enough for Escape to arrive while the post is still on its way.
    await app.steer('next', { field: 'CreateCustomerPhoto', delay: 1500 });
    await publish(app);
    await app.page.keyboard.press('Escape');
    await app.sees('现在退出将会丢失已编辑的内容');
    await app.shown('post-poster').waitFor();
    // The question about leaving has lost its point once the post is published, so it must close
    // without an answer from her.
    await app.page.getByRole('alertdialog').waitFor({ state: 'detached' });
    // Beside the poster.
    await app.page.getByLabel('关闭').tap({ position: { x: 10, y: 100 } });
    await app.arrivesAt('MyCustomerPhotos');
  },
);

journey("she likes a stranger's post, follows her, and finds her in her own feed", async (app) => {
  await app.startAs('member', { follows: 'nobody' });
  await app.openRoute('CurrentCustomerHome');
  await app.sees('暂无关注的用户');
  await app.openRoute('CustomerPhotoDetails', { id: 7003 });
  await app.sees('南风');
  const list = app.shown('post-list');
  // Keeps scrolling until the second page of ten has been asked for, which shows that the list
  // goes on loading.
  await app.until(async () => {
    await list.evaluate((element) => element.scrollBy(0, 1500));
    const asked = await app.variablesOf('customer_photo_summary');
    return asked.some((variables) => variables?.page === 2 && variables.limit === 10);
  });
  await list.evaluate((element) => element.scrollTo(0, 0));

  const post = app.shown('full-post').first();
  await post.getByLabel('点赞').tap();
  await post.getByLabel('取消点赞').waitFor();
  await post.getByTestId('product-sticker').first().tap();
  await app.arrivesAt('Details');
  await app.goBackTo('CustomerPhotoDetails');
  expect(await app.variablesOf('LikeCustomerPhoto')).toEqual([
    { input: { customer_photo_id: '7003' } },
  ]);

  await app.shown('author-link').first().tap();
  const followers = app.shown('home-number').first();
  await app.sees('晒单 3');
  // The number is read as the starting value, so it must have stopped changing first.
  await app.comesToRest();
  // parseInt takes the leading digits, so a count followed by a label still gives a number.
  const before = Number.parseInt((await followers.textContent()) ?? '', 10);
  await app.shown('follow-header').tap();
  await followers.getByText(String(before + 1)).waitFor();
  // Her home showed three posts, and the same three must now appear in the customer's own feed.
  const seesHerPosts = () =>
    app.until(async () => (await app.shown('post-card').getByText('南风').count()) === 3);
  await app.goBackTo('CustomerPhotoDetails');
  await app.goBackTo('CurrentCustomerHome');
  await seesHerPosts();
  const { following_count } = await app.page.evaluate(
    async () => (await window.workbench()).stores.currentCustomerStore,
  );
  expect(following_count).toBe(1);

  // A link brings the id as text, and after a new start only her posts tell that she is followed.
  await app.page.reload();
  await app.arrivesAt('Home');
  // Her home asks again for what it is empty without.
  await app.steer('next', { field: 'customer', status: 500, times: 3 });
  await app.openRoute('OtherCustomerHome', { customerId: '2003' });
  await app.sees('取消关注');
  await app.openRoute('CurrentCustomerHome');
  await seesHerPosts();
});

journey('far down in her own feed she keeps her place when she follows one less', async (app) => {
  await app.startAs('member', { follows: 'many' });
  await app.openRoute('CurrentCustomerHome');
  await app.shown('post-card').first().waitFor();
  // A list that is still too short limits scrollTop, for instance to 4000 when 6000 is asked. The
  // comparison then fails, and the attempt is repeated until enough has loaded.
  const scrollTo = (offset: number) =>
    app.until(() =>
      app.shown('customer-home').evaluate((list, top) => {
        list.scrollTop = top;
        return list.scrollTop === top;
      }, offset),
    );
  await scrollTo(6000);
  await app.comesToRest();

  await app.openRoute('OtherCustomerHome', { customerId: '2031' });
  await app.shown('follow-header').getByText('取消关注').tap();
  await app.until(async () => (await app.inputsOf('DisableCustomerFollow')).length);
  await app.comesToRest();
  await app.goBackTo('CurrentCustomerHome');
  await app.comesToRest();
  // The unfollowed customer's posts may change the feed, but the position has to be the same to
  // the pixel.
  expect(await app.shown('customer-home').evaluate((list) => list.scrollTop)).toBe(6000);
});

journey('a platform role posts seven photos with a garment from the search', async (app) => {
  await app.startAs('member', { communityRole: 'platform_stylist' });
  await app.openRoute('Stylist');
  await skipTaggingGuide(app);
  await pickPhotos(app, 7);
  await app.sees('当前无可关联单品，赶快添加单品吧');
  await app.page.getByText('添加单品', { exact: true }).tap();
  await app.page.getByPlaceholder('输入商品款号或名称').fill('113');
  // Waits for the search to narrow down to one product, so that the button tapped next belongs to
  // the right one.
  await app.until(async () => (await app.shown('found-product').count()) === 1);
  await app.tap('button', '添加');
  await app.sees('已添加');
  await app.goBackTo('TaggingCustomerPhotos');
  await shownRole(app, 'checkbox').tap();
  await app.tap('button', '下一步');
  await app.arrivesAt('Stylist');
  // Giving an eighth photo up must not take the six untagged ones with it.
  await pickPhotos(app, 1);
  await app.page.keyboard.press('Escape');
  await app.tap('button', '确认');
  await app.arrivesAt('Stylist');
  await publish(app);
  await app.arrivesAt('Home');
  // Giving length as a plain field checks the number of photos without describing each.
  expect(await app.variablesOf('CreateCustomerPhoto')).toMatchObject([
    { input: { photos: { length: 7 }, products: [{ product_id: '113' }] } },
  ]);
});

journey("a visitor reads the members' outfits, signs in, and gets to the plans", async (app) => {
  await app.startAs('visitor');
  await app.openRoute('MemberDressingList');
  await app.sees('首月会员');
  await app.tap('button', '会员免费穿');
  const form = new SignInForm(app);
  // Here the form is filled step by step, and not through signInAs as in the other journeys. The
  // persona questions come up once the form is gone and must be passed before the list is back.
  await form.agree();
  await form.code.fill(await form.askForCode('13800000002'));
  await form.isGone();
  await app.passPersona();
  await app.arrivesAt('MemberDressingList');
  // The same button that first asked her to sign in must now lead to the plans.
  await app.tap('button', '会员免费穿');
  await app.arrivesAt('JoinMember');
});
