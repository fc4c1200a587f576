import type { App } from './App';

/** Takes the earliest window, and gives it as the service is to receive it. */
export async function pickTime(app: App) {
  await app.shown('pickup-time').tap();
  await app.tap('button', '确定');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
  const card = await app.shown('pickup-time').textContent();
  return card?.replace(/^取件时间(\S+) {3}(\d+:00)-.*$/, '$1 $2');
}
