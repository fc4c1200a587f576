import type { App } from './App';

/** Fills in a new address. The region's wheels open on her city, Shenzhen: one row above lies Hunan. */
export async function fillInAddress(app: App) {
  await app.page.getByLabel('收货人').fill('周雨桐');
  await app.page.getByLabel('手机号码').fill('+86 139-0000-1111');
  await app.page.getByLabel('详细地址').fill('和平路1号');
  await app.tap('button', '所在地区');
  await app.page.getByText('湖南省', { exact: true }).tap();
  await app.sees('芙蓉区');
  await app.tap('button', '确定');
  await app.sees('湖南省 长沙市 芙蓉区');
  await app.tapTwice('确认添加');
}
