import type { App } from './App';
import { Fingers } from './Fingers';

/** Pulls the totes tab down, and waits until the indicator has gone again. */
export async function pullTotes(app: App) {
  const asked = async () => (await app.variablesOf('me')).length;
  const before = await asked();
  await (await Fingers.on(app.page)).drag([
    [200, 120],
    [200, 380],
  ]);
  await app.until(async () => (await asked()) > before);
  await app.comesToRest();
  await app.page.getByRole('progressbar').filter({ visible: true }).waitFor({ state: 'detached' });
}
