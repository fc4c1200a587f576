/*
 * Checks that a single upload goes on through failures until it has an address, and that several
 * uploads share a limited number of places. Time is moved by hand, as three seconds pass between
 * attempts. Each attempt asks for its own ticket before it sends the file, so the tests answer
 * these two requests in turn.
 */
import { imagePicker } from '@/platform/device/imagePicker';
import { fakeService, pass } from '@/testing/fakeService';
import { uploadUntilDone } from './uploadUntilDone';

const upload_token = {
  __typename: 'UploadToken',
  upload_host: 'https://up.test',
  upload_token: 'ticket',
  bucket_url: 'https://cdn.test',
};

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
jest.spyOn(imagePicker, 'getFile').mockImplementation((uri) => new File(['photo'], uri));

type Upload = Awaited<ReturnType<ReturnType<typeof fakeService>['request']>>;

async function start() {
  const service = fakeService();
  const onDone = jest.fn();
  uploadUntilDone('a.jpg', onDone);
  const giveTicket = async (ticket: object | null) =>
    (await service.request()).answer({ data: { upload_token: ticket } });
  return { service, onDone, giveTicket };
}

// Each case fails twice and then succeeds: first no ticket comes, then the file ends as the case
// says, and the third attempt delivers the address. onDone must stay silent until then and run
// once.
test.each<[string, (upload: Upload) => unknown]>([
  ['is refused', (upload) => upload.answer({ key: 'a' }, 413)],
  ['is answered without a key', (upload) => upload.answer('')],
  ['is answered with a page', (upload) => upload.answer('<html>')],
  ['loses its connection', (upload) => upload.fail()],
  ['is never answered', () => pass(5 * 60_000)],
])('a file that %s goes up again', async (_, end) => {
  const { service, onDone, giveTicket } = await start();
  await giveTicket(null);
  await pass(3000);
  await giveTicket(upload_token);
  await end(await service.request());
  await pass(3000);
  await giveTicket(upload_token);
  expect(onDone).not.toHaveBeenCalled();
  await (await service.request()).answer({ key: 'a' });
  expect(onDone.mock.calls).toEqual([['https://cdn.test/a']]);
});

// Tickets are answered automatically here, so only the file requests stay open and hold their
// places.
test('files go up two at a time, and a cancelled one leaves its place to the next', async () => {
  const service = fakeService();
  service.answers.upload_token = { upload_token };
  const onDone = jest.fn();
  const cancel = ['a', 'b', 'c', 'd'].map((name) => uploadUntilDone(`${name}.jpg`, onDone));
  const files = () =>
    service.requests.flatMap(({ body }) =>
      body instanceof FormData ? (body.get('file') as File).name : [],
    );
  await pass();
  expect(files()).toEqual(['a.jpg', 'b.jpg']);

  // c is cancelled while it waits, then a while it is being sent. The place of a passes to c,
  // which finds itself aborted, sends nothing and passes it on to d.
  cancel[2]?.();
  cancel[0]?.();
  await pass();
  expect(files()).toEqual(['a.jpg', 'b.jpg', 'd.jpg']);
  await (await service.request()).answer({ key: 'd' });
  await pass(3000);
  expect(onDone.mock.calls).toEqual([['https://cdn.test/d']]);
  // b never got an answer and still holds a place that is counted for the whole module, so it is
  // ended here.
  cancel[1]?.();
});
