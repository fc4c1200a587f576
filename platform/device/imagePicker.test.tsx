/*
 * Sends seven assets through `pickPhotos` with a limit of 5, with the picker, the decoder and the
 * file system mocked. The mocks write the size limits and the format into the new address, so the
 * result tells how each photo was treated. They also count the decoded images that aren't released
 * yet.
 */
import { Image } from 'expo-image';
import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { imagePicker } from './imagePicker';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outer variable only when
 * the name begins with "mock".
 */
const mockDeleted: string[] = [];
jest.mock('expo-file-system', () => ({
  // Must not be an arrow function, which `new` refuses. With `new`, the returned object takes the
  // place of the instance.
  File: function File(uri: string) {
    return { delete: () => mockDeleted.push(uri) };
  },
}));
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: { JPEG: 'jpg', PNG: 'png' },
}));

test('every photo is encoded anew, none too large, each after the last one is freed', async () => {
  let decoded = 0;
  let mostDecoded = 0;
  const decode = (uri: string, size = '') => {
    // Throws before it counts, as a picture that never got decoded has nothing to release.
    if (uri.includes('broken')) throw new Error('Not a picture');
    decoded += 1;
    mostDecoded = Math.max(mostDecoded, decoded);
    return {
      saveAsync: async ({ format }: { format: string }) => ({ uri: `${uri}${size}.${format}` }),
      release() {
        decoded -= 1;
      },
    };
  };
  type Decoded = ReturnType<typeof decode>;
  // An image that is handed over isn't decoded a second time.
  (ImageManipulator as unknown as { manipulate: jest.Mock }).manipulate.mockImplementation(
    (source: string | Decoded) => ({
      // A shrunk image passes through here again as an object. Its release does nothing, so the
      // count falls only when `toPhoto` releases the image itself.
      renderAsync: async () =>
        typeof source === 'string' ? decode(source) : { ...source, release() {} },
      release() {},
    }),
  );
  jest
    .spyOn(Image, 'loadAsync')
    .mockImplementation((async (uri: string, limits: { maxWidth: number; maxHeight: number }) =>
      decode(uri, ` ${limits.maxWidth}x${limits.maxHeight}`)) as unknown as typeof Image.loadAsync);
  const asset = (
    name: string,
    mimeType: string,
    megabytes: number,
    width = 1500,
    height = 2000,
  ) => ({
    ...{ uri: `file:///app/cache/${name}`, mimeType, fileSize: megabytes * 1e6, width, height },
  });
  const assets = [
    asset('light', 'image/jpeg', 1),
    asset('drawn', 'image/png', 1),
    asset('broken', 'image/heic', 1),
    asset('wide', 'image/jpeg', 3, 4000, 3000),
    asset('long screenshot', 'image/png', 3, 1080, 8192),
    asset('beyond the limit', 'image/jpeg', 1),
    { ...asset('', 'image/jpeg', 1), uri: 'content://her/own' },
  ];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });

  const { photos, surplus } = await imagePicker.pickPhotos(5);
  // The broken photo keeps its place as null, which `photo?.uri` turns into undefined.
  expect(photos.map((photo) => photo?.uri.replace('file:///app/cache/', ''))).toEqual([
    'light.jpg',
    'drawn.png',
    undefined,
    'wide 2560x2560.jpg',
    'long screenshot 6106x6106.jpg',
  ]);
  // Seven chosen less five places, the broken one included, leaves 2.
  expect(surplus).toBe(2);
  expect([mostDecoded, decoded]).toEqual([1, 0]);
  // The broken photo's copy and the one beyond the limit go too. The seventh stays, as its
  // `content:` address isn't in the app's cache.
  expect(mockDeleted).toEqual(assets.slice(0, 6).map(({ uri }) => uri));
});
