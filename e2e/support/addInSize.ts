/*
 * Confirms the size panel and waits for its success message, and locates the count on the cart
 * button.
 */
import type { App } from './App';

/** Confirms the size that the size panel recommends. */
export async function addInSize(app: App) {
  const panel = app.page.getByRole('dialog', { name: '选择尺码' });
  await panel.getByRole('button', { name: /^加入/ }).tap();
  await app.sees('加入成功');
}

/**
 * The exact match keeps 1 from matching 12.
 */
export const cartBadge = (app: App, count: number) =>
  app.page
    .getByRole('button', { name: '新衣箱' })
    .filter({ visible: true })
    .getByText(String(count), { exact: true });
