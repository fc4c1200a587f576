import type { App } from './App';

/** Fills in a new address. The region's wheels open on Beijing, and `province` lies one row under it. */
export async function fillInAddress(app: App, province?: '天津市') {
  await app.page.getByLabel('收货人').fill('周雨桐');
  await app.page.getByLabel('手机号码').fill('+86 139-0000-1111');
  await app.page.getByLabel('详细地址').fill('和平路1号');
  await app.tap('button', '所在地区');
  if (province) {
    await app.page.getByText(province, { exact: true }).tap();
    await app.sees('和平区');
  }
  await app.tap('button', '确定');
  await app.sees(province ? '天津市 天津市 和平区' : '北京市 北京市 东城区');
  await app.tapTwice('确认添加');
}
