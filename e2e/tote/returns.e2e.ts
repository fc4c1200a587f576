/*
 * Covers sending a tote back: booking a pickup, changing it, switching to her own parcel, and
 * keeping free pieces for money. Most journeys enter through openReturn, act on the form and then
 * compare the inputs of ScheduleAutoPickup or ScheduleSelfDelivery with what was chosen. A
 * recurring rule is that one intention leads to one booking, even when the answer is lost, late or
 * overtaken by a booking made elsewhere. Some steps write to the stores through the workbench, to
 * imitate changes that arrive while a screen is open.
 */
import type { SeedFlags } from '@/service/types';
import type { App } from '../support/App';
import { fillInAddress } from '../support/fillInAddress';
import { journeys } from '../support/journeys';
import { pickTime } from '../support/pickTime';

const journey = journeys();

/**
 * A number that the form objects to before anything is sent: it is missing from the
 * ScheduleSelfDelivery inputs checked further down.
 */
const RECEIVED_NUMBER = 'SF1748260003006';

/** With no more of the tote than its id, as from a card of the home tab. */
async function openReturn(
  app: App,
  flags: SeedFlags,
  id = 3007,
  isOnlyReturnToteFreeProduct?: true,
) {
  // The totes tab comes first and is left to settle, so the return opens over it and a finished
  // booking can lead back there.
  await app.startAs('member', flags);
  await app.tap('tab', '衣箱');
  await app.comesToRest();
  await app.openRoute('ToteReturn', { toteId: id, isOnlyReturnToteFreeProduct });
  await app.sees('确认提交');
  await app.comesToRest();
}

async function enterNumber(app: App, number: string) {
  // Numbers are typed as given. Any change of case is left to the form under test.
  await app.page.getByPlaceholder('请输入快递单号').fill(number);
  await app.tapTwice('提交');
}

journey('a pickup is booked, moved to another city, and becomes her own parcel', async (app) => {
  // These two fields are shared by pickups and parcels alike, so both sets of expected inputs are
  // built from them.
  const scope = { tote_id: 3007, return_shipping_vendor: 'shunfeng' };
  await openReturn(app, {});
  await app.tap('button', '确认提交');
  await app.sees('请选择时间');
  await app.tap('button', '好的');
  // Keeps the chosen time, to be compared with requested_pickup_at once both bookings have been
  // made.
  const booked = await pickTime(app);
  // The booking is made but its answer is lost. She must still arrive at her totes, and the double
  // tap must not book a second pickup.
  await app.steer('next', { field: 'ScheduleAutoPickup', lost: true });
  await app.tapTwice('确认提交');
  await app.arrivesAt('Totes');

  // What she selects for an order doesn't send the courier elsewhere.
  await app.page.evaluate(async () => {
    const { currentCustomerStore: customer } = (await window.workbench()).stores;
    const [{ mark, ...home } = {}] = customer.localShippingAddresses;
    customer.selectShippingAddress({ ...home, address_1: '黄埔路3号' });
  });
  await app.page.getByText('预约归还衣箱信息').tap();
  await app.tap('button', '更改预约');
  // The pickup keeps the address it was booked with, although another one was selected in the
  // store just before.
  expect(await app.shown('pickup-address').textContent()).toContain('海棠路18号2栋1203');
  // This time is chosen for the old address. Once she returns with a new address the form asks for
  // a time again, so the value isn't kept here, and the later one is expected.
  await pickTime(app);
  await app.shown('pickup-address').tap();
  await app.tap('button', '新增地址');
  await fillInAddress(app);
  await app.arrivesAt('ShippingAddress');
  await app.goBackTo('ToteReturnModifySchedule');
  await app.sees('选择取件时间');
  const moved = await pickTime(app);
  await app.tap('button', '确认提交');
  await app.arrivesAt('Totes');
  // Two inputs for two intentions: the first pickup and the move. The lost answer and the double
  // tap leave no trace here.
  expect(await app.inputsOf('ScheduleAutoPickup')).toMatchObject([
    {
      ...scope,
      requested_pickup_at: booked,
      pickup_address: { city: '深圳市', address_2: '海棠路18号2栋1203', country: 'CN' },
    },
    {
      ...scope,
      requested_pickup_at: moved,
      pickup_address: { city: '长沙市', full_name: '周雨桐' },
    },
  ]);

  await app.page.getByText('周雨桐 13900001111').tap();
  await app.page.getByText(/^你已更改过一次/).waitFor();
  await app.tap('button', '我想改自行寄回');
  await app.tap('button', '输入单号');
  // Typed in lower case on purpose. Both the screen and the request must show it as SF1234567890.
  await enterNumber(app, 'sf1234567890');
  await app.tap('button', '确定');
  await app.sees('快递单号：SF1234567890');

  await app.tap('button', '修改快递单号');
  await enterNumber(app, RECEIVED_NUMBER);
  await app.tap('button', '重新检查');
  const errors = [{ error_code: 'error_shipping_code_wrong_pattern', message: '没有这个单号' }];
  // The refusal comes as an error code within a successful answer. The screen shows its own text
  // for that code, not the message sent along.
  await app.steer('next', {
    field: 'ScheduleSelfDelivery',
    data: { ScheduleSelfDelivery: { errors } },
  });
  await enterNumber(app, 'SF0000000000');
  await app.sees('该单号格式有误，请检查');
  await app.tap('button', '好的');
  await enterNumber(app, 'SF1234567891');
  await app.sees('快递单号：SF1234567891');
  // Three numbers were sent, each once despite the double taps. The refused one is among them, as
  // it was the service that turned it down.
  expect(await app.inputsOf('ScheduleSelfDelivery')).toEqual(
    ['SF1234567890', 'SF0000000000', 'SF1234567891'].map((shipping_code) => ({
      ...scope,
      shipping_code,
    })),
  );

  // With the tote received at the service, it has to appear among the past ones.
  await app.steer('do', { action: 'receiveTote' });
  await app.openRoute('TotePast');
  await app.shown('past-tote-3007').waitFor();
});

journey(
  'a failed booking keeps all her choices, and goes through at the second tap',
  async (app) => {
    await openReturn(app, {
      newerTote: 'delivered',
      freeItems: 'both',
      unreturnedParts: true,
      returnWarning: true,
    });
    await app.page.getByText('新衣箱raz和vav请跟随旧衣箱同时寄回').waitFor();
    // The colour is tapped twice and so cancels itself out. What remains is price and size, as the
    // request below expects for 30087.
    for (const name of ['价格', '颜色', '尺码', '颜色']) {
      await app.shown('reasons-30087').getByRole('checkbox', { name }).tap();
    }
    // The row that is missing stands further down.
    const missing = app.shown('pickup-time');
    expect((await missing.boundingBox())?.y).toBeGreaterThan(600);
    await app.tap('button', '确认提交');
    await app.sees('请选择时间');
    // The refused submission must scroll the missing row into view, from below 600 to above 400. A
    // row without a box counts as 600 and so keeps the wait going.
    await app.until(async () => ((await missing.boundingBox())?.y ?? 600) < 400);
    await app.tap('button', '好的');
    await pickTime(app);
    // Going to the other tab and back drops the chosen time, so the prompt returns and a second
    // choice is needed.
    await app.tap('tab', '自行寄回');
    await app.page.getByText(/Mivora 衣物护理中心/).waitFor();
    await app.tap('tab', '上门取件');
    await app.sees('选择取件时间');
    const requested_pickup_at = await pickTime(app);

    // The first booking fails outright, unlike a lost one, so a second request is expected here.
    await app.steer('next', { field: 'ScheduleAutoPickup', status: 500 });
    await app.tap('button', '确认提交');
    await app.sees('之前衣箱遗留商品配件');
    await app.tap('button', '好的');
    await app.sees('提交失败');
    await app.tap('button', '确认提交');
    await app.sees('上个衣箱还有配件没有寄回，请放进这个衣箱一起归还');

    const [failed, second] = await app.inputsOf('ScheduleAutoPickup');
    // Compares the two requests as a whole: nothing she chose may be missing or different after
    // the failure.
    expect(second).toEqual(failed);
    // The tote going back is 3007, but the free items belong to the newer tote and carry its id
    // 3008. A product without a reason still goes along, with an empty list.
    expect(second).toMatchObject({
      requested_pickup_at,
      tote_id: 3007,
      tote_free_service: { id: '3008', return_slot_count: 2 },
      tote_free_purchase: {
        id: '3008',
        tote_free_purchase_products: [
          { tote_product_id: 30087, reason: ['价格', '尺码'] },
          { tote_product_id: 30088, reason: [] },
        ],
      },
    });
    await app.tap('button', '返回衣箱');
    await app.sees('预约归还衣箱信息');
  },
);

journey('what she pays to keep of one tote is not kept of the next', async (app) => {
  await openReturn(app, { newerTote: 'delivered', freeItems: 'selection' });
  const keep = app.page.getByRole('radio', { name: '付费留下' });
  // Who listens to her phone hears nothing else of what is written there.
  expect(await keep.getAttribute('aria-valuetext')).toBe('每个衣位50元');
  await keep.tap();
  await keep.and(app.page.getByRole('radio', { checked: true })).waitFor();
  await app.page.evaluate(async () => {
    const { totesStore } = (await window.workbench()).stores;
    // Works on a copy made through JSON, so the store receives new objects. Only the quoted id
    // 3008 is changed, which turns the tote into another one for the screen.
    const text = JSON.stringify(totesStore.current_totes);
    totesStore.current_totes = JSON.parse(text.replaceAll('"id":"3008"', '"id":"3009"'));
  });
  // The choice is bound to the id of the tote, so under 3009 the option must be unselected again.
  await keep.and(app.page.getByRole('radio', { checked: false })).waitFor();
});

journey('a return that she has booked elsewhere meanwhile is not booked again', async (app) => {
  await openReturn(app, {});
  await app.shown('pickup-address').tap();
  await app.arrivesAt('ShippingAddress');
  // The booking is made at the service, then written into the phone's store as well, while the
  // address screen covers the form. Going back must therefore lead to the booked return instead of
  // the form.
  await app.steer('do', { action: 'bookToteReturn' });
  await app.page.evaluate(async () => {
    const { totesStore } = (await window.workbench()).stores;
    const [tote] = JSON.parse(JSON.stringify(totesStore.current_totes));
    tote.scheduled_return.scheduled_auto_pickup = { id: '1' };
    totesStore.current_totes = [tote];
  });
  await app.goBackTo('ToteReturnDetail');
});

journey('a slow booking that she leaves is waited for, and not made again', async (app) => {
  await openReturn(app, {});
  await pickTime(app);
  // She leaves before it has been looked at once more: nothing is booked.
  await app.steer('next', { field: 'totes', delay: 1000 });
  await app.tap('button', '确认提交');
  await app.goBackTo('Totes');
  await app.allAnswered();
  expect(await app.inputsOf('ScheduleAutoPickup')).toEqual([]);

  await app.openRoute('ToteReturn', { toteId: 3007 });
  await pickTime(app);
  // The delay is long enough for her to leave and reopen the form while the booking is still on
  // its way.
  await app.steer('next', { field: 'ScheduleAutoPickup', delay: 4000 });
  await app.tap('button', '确认提交');
  await app.until(async () => (await app.inputsOf('ScheduleAutoPickup')).length);
  await app.goBackTo('Totes');
  await app.openRoute('ToteReturn', { toteId: 3007 });
  // The reopened form knows of the booking in progress, waits for it and moves on by itself. The
  // single input checked at the end proves that no second one was sent.
  await app.sees('提交中');
  await app.arrivesAt('Totes');
  await app.sees('预约归还衣箱信息');
  expect(await app.inputsOf('ScheduleAutoPickup')).toHaveLength(1);
});

journey("a tote that can't be read is looked up until its return has an address", async (app) => {
  await app.startAs('member', {});
  // Three failures in a row bring up the error page. The reload that follows is the first attempt
  // that can succeed.
  await app.steer('next', { field: 'totes', status: 500, times: 3 });
  await app.openRoute('ToteReturn', { toteId: 3007 });
  await app.sees('页面暂时无法打开');
  await app.tap('button', '重新加载');
  await app.tap('tab', '自行寄回');
  await app.page.getByText(/^广东省东莞市松山湖工业北路6号/).waitFor();
});

journey('she keeps the free selection for money, without any address', async (app) => {
  // The last argument limits the return to the free pieces, so the expected input below names no
  // tote_id.
  await openReturn(app, { freeItems: 'selection', address: 'none' }, 3007, true);
  await app.tap('button', '确认提交');
  // With pieces to send back, an address is required. Once she pays to keep them nothing has to be
  // collected, and the same button goes through without one.
  await app.sees('请添加收货地址');
  await app.tap('button', '取消');
  await app.page.getByRole('radio', { name: '付费留下' }).tap();
  await app.steer('next', { field: 'ScheduleSelfDelivery', lost: true });
  await app.tap('button', '确认提交');
  await app.sees('提交成功');
  // Keeping everything is reported as a return of 0 slots, and in one request although its answer
  // was lost.
  expect(await app.inputsOf('ScheduleSelfDelivery')).toEqual([
    { return_shipping_vendor: 'shunfeng', tote_free_service: { id: '3007', return_slot_count: 0 } },
  ]);
});
