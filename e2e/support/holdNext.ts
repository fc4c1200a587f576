import type { App } from './App';

/** The service gets the next request with this text, but its answer waits until the test lets it go. */
export async function holdNext(app: App, text: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  let isHeld = false;
  await app.page.route('**/api/query', async (route) => {
    if (isHeld || !route.request().postData()?.includes(text)) return route.fallback();
    const response = await route.fetch();
    isHeld = true;
    await released;
    await route.fulfill({ response });
  });
  return { arrived: () => app.until(async () => isHeld), release };
}
