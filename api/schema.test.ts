/*
 * Generates the schema's types into a temporary folder and compares them, byte by byte, with the
 * `schema-types.d.ts` kept beside this test. Any difference fails, with the command that brings
 * the kept file up to date.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { start } from '@/scripts/run';

test('after a change to the schema, its types were written again', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'schema-'));
  const file = join(folder, 'types.d.ts');
  const { said, isSound } = await start('gql-tada', ['generate-output', '--output', file]);
  if (!isSound) throw new Error(said);
  const isNew = readFileSync(file).equals(readFileSync(join(__dirname, 'schema-types.d.ts')));
  // Removed before the verdict, so that outdated types leave no folder behind.
  rmSync(folder, { recursive: true });
  if (!isNew)
    throw new Error('Run `npm run schema`: until then the screens are checked by old types.');
});
