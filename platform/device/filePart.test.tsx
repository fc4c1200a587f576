import { filePart } from './filePart';

jest.mock('expo-file-system', () => ({
  File: function File(uri: string) {
    return { bytes: async () => new TextEncoder().encode(`content of ${uri}`) };
  },
}));

// What the phones' `fetch` does with a form. No browser can show that it takes our part.
const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');

test("a local path goes into the body of the phones' fetch", async () => {
  const form = { entries: () => [['file', filePart('/storage/a/b.jpg', {})]] };
  const { body } = await convertFormDataAsync(form, 'edge');

  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--edge',
    'content-disposition: form-data; name="file"; filename="b.jpg"',
    'content-type: application/octet-stream',
    '',
    'content of file:///storage/a/b.jpg',
    '--edge--',
    '',
  ]);
});
