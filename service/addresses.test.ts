/*
 * Checks how the service answers plain addresses: uploads, viewability posts, JSON documents,
 * pages that echo their input, and the exported app's own files. The tests that send requests each
 * get their own `testClient`, so what `requests` reports in one holds nothing from another. The
 * last table needs no client: it asks `isServiceRequest` directly which requests belong to the
 * service.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { SERVICE_TYPES } from '@/api';
import { isServiceRequest } from './isServiceRequest';
import { testClient } from './testClient';

const { UPLOAD_IMAGE_TOKEN } = SERVICE_TYPES.uploadImageToken;

test('an upload needs the token, and is then served under its key', async () => {
  const { ask, send, get } = await testClient();
  const { upload_host, upload_token, bucket_url } = (await ask(UPLOAD_IMAGE_TOKEN)).data
    .upload_token;
  // 0x89 at the start and 0xff are not valid UTF-8, so these bytes would come back changed if the
  // upload passed through text on its way.
  const bytes = Buffer.from([0x89, 0x50, 0x00, 0xff]);
  function upload(token: string) {
    const payload = new FormData();
    // The file name tries to climb two folders up. The test fetches the picture by the key in the
    // answer, not by this name.
    payload.append('file', new Blob([bytes], { type: 'image/png' }), '../../photo.png');
    payload.append('token', token);
    return send(upload_host, { method: 'POST', body: payload });
  }

  expect((await upload('guessed')).status).toBe(401);
  const { key } = (await upload(upload_token)).json();
  const served = await get(`${bucket_url}/${key}`);
  expect(served.bytes).toEqual(bytes);
  expect(served.headers).toMatchObject({
    'content-type': 'image/png',
    'content-security-policy': 'sandbox',
  });
});

test.each([
  ['/', '{"data":[{"id":"裙"}]}', { data: [{ id: '裙' }] }],
  ['/recommend_service', 'no JSON', 'no JSON'],
])(
  'a viewability post to %s is read as plain text, whatever it claims',
  async (url, payload, body) => {
    const { send, requests } = await testClient();
    // Both headers are untrue: nothing is compressed, and the second payload isn't JSON. A server
    // that believed them would fail to unpack the body. The log still holds the first payload
    // parsed and the second as the text it was.
    const headers = { 'content-type': 'application/json', 'content-encoding': 'gzip' };
    expect((await send(url, { method: 'POST', headers, body: payload })).status).toBe(200);
    expect(await requests()).toMatchObject([{ endpoint: url, body }]);
  },
);

test.each([
  ['/hps/version.json', 'android.version'],
  ['/sf/citytime.json', '深圳市'],
  ['/hps/questionnaire/app/quit_plans_v2.json', 'content.0.sub_title'],
  ['/hps/questionnaire/app/free_service_question_a.json', 'content.0.sub_title'],
  ['/hps/questionnaire/app/free_service_question_b.json', 'content.0.sub_title'],
])('%s is a document, not the catch-all page', async (url, member) => {
  // `toHaveProperty` reads the dots as steps, so `content.0.sub_title` is the `sub_title` of the
  // first entry in `content`.
  expect((await (await testClient()).get(url)).json()).toHaveProperty(member);
});

test('a position is answered with the nearest city', async () => {
  // Latitude comes first: 120.2 could only be a longitude.
  const { result } = (await (await testClient()).get('/geocoder/v2/?location=30.2,120.2')).json();
  expect(result.addressComponent).toEqual({ province: '浙江省', city: '杭州市' });
});

test.each(['/promo/any?title=%3Cscript%3E', '/pictures/posters/9/9/%3Cscript%3E.svg'])(
  '%s escapes what it echoes',
  async (url) => {
    const { body } = await (await testClient()).get(url);
    expect(body).toContain('&#60;script&#62;');
    // Catches a page that escapes the text in one place and echoes it raw in another.
    expect(body).not.toContain('<script');
  },
);

test("the app's files are served from their folder only, and stay out of the log", async () => {
  const folder = mkdtempSync(join(tmpdir(), 'service-'));
  const appDir = join(folder, 'web');
  const script = `/_expo/entry-${'0a'.repeat(16)}.js`;
  mkdirSync(join(appDir, '_expo'), { recursive: true });
  writeFileSync(join(appDir, 'index.html'), 'the app');
  writeFileSync(join(appDir, script), 'its script');
  // Lies beside `web`, one level above the folder that is served.
  writeFileSync(join(folder, 'outside.txt'), 'private');
  try {
    const { get, requests } = await testClient({ appDir });
    expect(await get('/?from=link')).toMatchObject({
      body: 'the app',
      headers: { 'cache-control': 'no-store' },
    });
    // The page must be fetched anew each time, while a script with such a long name, `0a` sixteen
    // times, may be kept for good.
    expect((await get(script)).headers['cache-control']).toContain('immutable');
    expect((await get('/_expo/gone.js')).status).toBe(404);
    // From `_expo`, two steps up lead to `outside.txt`. The slashes are written as `%2f` because
    // plain `../` would be resolved away before the request is sent.
    expect((await get('/_expo/..%2f..%2foutside.txt')).body).not.toContain('private');
    expect(await requests()).toEqual([]);
  } finally {
    rmSync(folder, { recursive: true });
  }
});

// The method counts, as `/` shows, and so does where a word stands: `.bundle` in the path makes a
// request not the service's, but within the query of `/static/err` it changes nothing.
test.each([
  ['POST', '/', true],
  ['GET', '/?platform=web', false],
  ['GET', '/app/entry.ts.bundle?platform=web', false],
  ['GET', '/assets/?unstable_path=.%2Fassets%2Flogo.png', false],
  ['GET', '/json/list', false],
  ['POST', '/symbolicate', false],
  ['GET', '/hps/version.json', true],
  ['GET', '/static/err?stack=at%20entry.bundle', true],
  ['GET', '/hot_products', true],
])("%s %s is the service's: %s", (method, url, expected) => {
  expect(isServiceRequest(method, url)).toBe(expected);
});
