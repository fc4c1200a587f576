import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { getCentreSquare } from './getCentreSquare';
import type { ImagePicker, PickedPhoto } from './imagePicker.types';

const SQUARE_QUALITY = 90;

/** Lighter files go up as they are. */
const HEAVY_BYTES = 1024 * 1024;
const PHOTO_QUALITY = 75;
/** The widest phones show 1440 pixels, and some more once she zooms in. */
const LONGEST_SIDE = 2560;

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

async function toPhoto(asset: ImagePickerAsset): Promise<PickedPhoto> {
  const { uri, width, height, fileSize = Number.POSITIVE_INFINITY, mimeType = '' } = asset;
  if (fileSize < HEAVY_BYTES && COMMON_TYPES.includes(mimeType)) return { uri, width, height };
  const picture = edit(uri);
  if (Math.max(width, height) > LONGEST_SIDE)
    picture.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE });
  return saveAsJpeg(picture, PHOTO_QUALITY);
}

export const imagePicker: ImagePicker = {
  async pickPhotos(limit) {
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
      // One after the other: together they would need more memory than a phone has.
      photos.push(await toPhoto(asset).catch(() => null));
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
