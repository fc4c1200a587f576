import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { getCentreSquare } from './getCentreSquare';
import type { ImagePicker, PickedPhoto } from './imagePicker.types';

const SQUARE_QUALITY = 90;

/** What every customer's device can show. Android's picker hands over HEIC files too. */
const COMMON_TYPES = ['image/jpeg', 'image/png'];

// The package's browser types call the module a class, which fails the browser's type check.
const edit = (uri: string) =>
  (ImageManipulator as unknown as { manipulate(uri: string): ImageManipulatorContext }).manipulate(
    uri,
  );

async function openLibrary(options: ImagePickerOptions) {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    quality: 1,
    // Otherwise iOS hands over HEIC files, which other customers' devices can't show.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    ...options,
  });
  return assets ?? [];
}

async function saveAsJpeg(picture: ImageManipulatorContext, quality: number, base64 = false) {
  const image = await picture.renderAsync();
  try {
    return await image.saveAsync({ format: SaveFormat.JPEG, compress: quality / 100, base64 });
  } finally {
    // Decoded, a photo takes some 50 MB, and the engine would notice that only much later.
    image.release();
    picture.release();
  }
}

export const imagePicker: ImagePicker = {
  async pickPhotos({ limit, quality, compressFromKB = 0 }) {
    // To the system's picker a limit of 0 means no limit.
    if (limit < 1) return [];
    const assets = await openLibrary({
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: true,
    });
    const photos: (PickedPhoto | null)[] = [];
    // The pickers of older Android versions ignore the limit.
    for (const asset of assets.slice(0, limit)) {
      const { uri, width, height, fileSize = Number.POSITIVE_INFINITY, mimeType = '' } = asset;
      const isFine = fileSize < compressFromKB * 1024 && COMMON_TYPES.includes(mimeType);
      // One after the other: together they would need more memory than a phone has.
      photos.push(
        isFine ? { uri, width, height } : await saveAsJpeg(edit(uri), quality).catch(() => null),
      );
    }
    return photos;
  },

  async pickSquare(side) {
    const [asset] = await openLibrary({ allowsEditing: true, aspect: [1, 1] });
    if (!asset) return null;
    // The editor of iOS lets a wide picture through uncropped.
    const square = edit(asset.uri).crop(getCentreSquare(asset));
    square.resize({ width: side, height: side });
    return (await saveAsJpeg(square, SQUARE_QUALITY, true)).base64 ?? null;
  },

  getFile: () => undefined,
};
