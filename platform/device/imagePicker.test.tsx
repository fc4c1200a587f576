import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { imagePicker } from './imagePicker';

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
  const image = (uri: string, size: object) => ({
    saveAsync: async ({ format }: { format: string }) => ({ uri: `${uri}.${format}`, ...size }),
    release() {
      decoded -= 1;
    },
  });
  (ImageManipulator as unknown as { manipulate: jest.Mock }).manipulate.mockImplementation(
    (uri: string, size = {}) => ({
      resize: (to: object) => Object.assign(size, to),
      async renderAsync() {
        if (uri === 'broken') throw new Error('Not a picture');
        decoded += 1;
        mostDecoded = Math.max(mostDecoded, decoded);
        return image(uri, size);
      },
      release() {},
    }),
  );
  const asset = (
    uri: string,
    mimeType: string,
    megabytes: number,
    width = 1500,
    height = 2000,
  ) => ({
    ...{ uri, mimeType, fileSize: megabytes * 1e6, width, height },
  });
  const assets = [
    asset('light', 'image/jpeg', 1),
    asset('drawn', 'image/png', 1),
    asset('broken', 'image/heic', 1),
    asset('wide', 'image/jpeg', 3, 4000, 3000),
    asset('long screenshot', 'image/png', 3, 1080, 8192),
    asset('beyond the limit', 'image/jpeg', 1),
  ];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });

  expect(await imagePicker.pickPhotos(5)).toEqual([
    { uri: 'light.jpg' },
    { uri: 'drawn.png' },
    null,
    { uri: 'wide.jpg', width: 2560 },
    { uri: 'long screenshot.jpg', height: 6106 },
  ]);
  expect([mostDecoded, decoded]).toEqual([1, 0]);
});
