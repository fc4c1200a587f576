/*
 * Runs uploadImages against a fake service and checks which callback gets what. The helper start
 * answers the token request first, as no file is sent before that, and returns the file requests
 * still open. Each test then ends them in the order it needs.
 */
import { imagePicker } from '@/platform/device/imagePicker';
import { fakeService, settle } from '@/testing/fakeService';
import { uploadImages } from './uploadImages';

const TOKEN = {
  __typename: 'UploadToken',
  upload_host: 'https://up.test',
  upload_token: 'ticket',
  bucket_url: 'https://cdn.test',
};

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
jest.spyOn(imagePicker, 'getFile').mockImplementation((uri) => new File(['photo'], uri));

async function start(paths: string[], upload_token: object | null = TOKEN) {
  const network = fakeService();
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  uploadImages(paths, onSuccess, onFailure);
  await (await network.request()).answer({ data: { upload_token } });
  // The first request asked for the token, so the rest are the files, in the order of the paths.
  return { uploads: network.requests.slice(1), onSuccess, onFailure };
}

type Upload = Awaited<ReturnType<typeof start>>['uploads'][number];

// b is answered first, so its address leads the list although a.jpg was passed first. One address
// of two isn't enough for onSuccess.
test('files go up side by side, and their addresses come in finishing order', async () => {
  const { uploads, onSuccess, onFailure } = await start(['a.jpg', 'b.jpg']);
  await uploads[1]?.answer({ key: 'b' });
  expect(onSuccess).not.toHaveBeenCalled();
  await uploads[0]?.answer({ key: 'a' });

  expect(onSuccess.mock.calls).toEqual([[['https://cdn.test/b', 'https://cdn.test/a']]]);
  expect(onFailure).not.toHaveBeenCalled();
});

// The second file succeeds in each case, which leaves one address of the two needed, so onSuccess
// can't run. The last case ignores its upload and moves the clock by five minutes, the time limit
// at which the request is aborted.
test.each<[string, (upload?: Upload) => unknown, object]>([
  ['is refused', (upload) => upload?.answer({ key: 'a' }, 413), { status: 413 }],
  ['is answered without a key', (upload) => upload?.answer(''), expect.any(Error)],
  ['is answered with a page', (upload) => upload?.answer('<html>'), { name: 'SyntaxError' }],
  ['is never answered', () => jest.advanceTimersByTime(5 * 60_000), { message: 'aborted' }],
])('a file that %s fails the call, once', async (_, end, failure) => {
  const { uploads, onSuccess, onFailure } = await start(['a.jpg', 'b.jpg']);
  await uploads[1]?.answer({ key: 'b' });
  await end(uploads[0]);
  await settle();

  expect(onFailure.mock.calls).toMatchObject([[failure]]);
  expect(onSuccess).not.toHaveBeenCalled();
});

// Without a token the failure is a message. An empty path is rejected with nothing before any
// fetch, so onFailure runs with undefined.
test.each([
  ['a token', 'a.jpg', null, expect.any(String)],
  ['a path', '', TOKEN, undefined],
])('without %s nothing is uploaded', async (_, path, token, failure) => {
  const { uploads, onFailure } = await start([path], token);
  expect(uploads).toEqual([]);
  expect(onFailure.mock.calls).toEqual([[failure]]);
});

// There is no fake service and no waiting here: onSuccess has to run before uploadImages returns.
test('an empty list succeeds at once', () => {
  const onSuccess = jest.fn();
  uploadImages([], onSuccess);
  expect(onSuccess.mock.calls).toEqual([[[]]]);
});
