import path from 'node:path';
import { App } from '@/e2e/support/App';
import { launchBrowser, PHONE } from '@/e2e/support/launchBrowser';
import { createService } from '@/service/createService';

/** A browser with phones that show the last export, on a service of its own. */
export async function photographer() {
  const service = createService({ appDir: path.join(__dirname, '../dist/web') });
  const [browser, baseURL] = await Promise.all([
    launchBrowser(),
    service.listen({ host: '127.0.0.1', port: 0 }),
  ]);

  return {
    baseURL,
    async newPhone(viewport = PHONE.viewport) {
      const context = await browser.newContext({ ...PHONE, viewport, baseURL });
      return new App(await context.newPage());
    },
    close: () => Promise.all([browser.close(), service.close()]),
  };
}

export async function photograph(app: App) {
  await app.comesToRest();
  // What slides or fades in takes a moment more, and so do pictures.
  await app.page.waitForTimeout(1200);
  return app.page.screenshot();
}
