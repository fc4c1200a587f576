/*
 * Makes sure that a project's web build is there, adds up the sizes of its script files and starts
 * the service on the build folder. The result starts with an empty list of times.
 */
import fs from 'node:fs';
import path from 'node:path';
import { exportApp } from '@/scripts/exportApp';
import { createService } from '@/service/createService';

/** Builds a project and serves it. `BENCH_PREBUILT=1` takes its last build instead. */
export async function serve(name: string, project: string) {
  const appDir = path.join(project, 'dist/web');
  // Even with the variable set, a project without `dist/web` is built.
  const isBuilt = process.env.BENCH_PREBUILT && fs.existsSync(appDir);
  if (!isBuilt && !exportApp('web', project)) throw new Error(`Could not build the ${name}.`);
  const scripts = path.join(appDir, '_expo/static/js/web');
  const sizes = fs.readdirSync(scripts).map((file) => fs.statSync(path.join(scripts, file)).size);

  const service = createService({ appDir });
  // Port 0 lets the system pick a free one, so several services can run side by side.
  const origin = await service.listen({ host: '127.0.0.1', port: 0 });
  return { name, service, origin, bytes: sizes.reduce((a, b) => a + b), times: [] as number[] };
}

export type Served = Awaited<ReturnType<typeof serve>>;
