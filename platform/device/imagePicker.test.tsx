import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { imagePicker } from './imagePicker';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: {},
}));

test('only large and uncommon photos are encoded anew, each after the last one is freed', async () => {
  let decoded = 0;
  let mostDecoded = 0;
  const image = (uri: string) => ({
    saveAsync: async () => ({ uri: `${uri}.jpg`, width: 3, height: 4 }),
    release() {
      decoded -= 1;
    },
  });
  (ImageManipulator as unknown as { manipulate: jest.Mock }).manipulate.mockImplementation(
    (uri: string) => ({
      async renderAsync() {
        if (uri === 'broken') throw new Error('Not a picture');
        decoded += 1;
        mostDecoded = Math.max(mostDecoded, decoded);
        return image(uri);
      },
      release() {},
    }),
  );
  const asset = (uri: string, mimeType: string, fileSize: number) => ({
    ...{ uri, mimeType, fileSize, width: 3, height: 4 },
  });
  const assets = [
    asset('small', 'image/jpeg', 1000),
    asset('broken', 'image/heic', 1000),
    asset('heic', 'image/heic', 1000),
    asset('large', 'image/jpeg', 2000),
    asset('beyond the limit', 'image/jpeg', 1000),
  ];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });

  const photos = await imagePicker.pickPhotos({ limit: 4, quality: 75, compressFromKB: 1.5 });
  expect(photos.map((photo) => photo?.uri)).toEqual(['small', undefined, 'heic.jpg', 'large.jpg']);
  expect([mostDecoded, decoded]).toEqual([1, 0]);
});
