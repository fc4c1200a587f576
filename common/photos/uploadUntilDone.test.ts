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
  const cancel = uploadUntilDone('a.jpg', onDone);
  const giveTicket = async (ticket: object | null) =>
    (await service.request()).answer({ data: { upload_token: ticket } });
  return { service, onDone, cancel, giveTicket };
}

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

test('a cancelled upload reports nothing', async () => {
  const { service, onDone, cancel, giveTicket } = await start();
  await giveTicket(upload_token);
  cancel();
  await (await service.request()).answer({ key: 'a' });
  expect(onDone).not.toHaveBeenCalled();
});
