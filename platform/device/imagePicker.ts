import {
  ImageManipulator,
  type ImageManipulatorContext,
  SaveFormat,
  type SaveOptions,
} from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { getCentreSquare } from './getCentreSquare';
import type { ImagePicker, PickedPhoto } from './imagePicker.types';
import { planPhoto } from './planPhoto';

const SQUARE_QUALITY = 0.9;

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

async function save(picture: ImageManipulatorContext, options: SaveOptions) {
  const image = await picture.renderAsync();
  try {
    return await image.saveAsync(options);
  } finally {
    // Decoded, a photo takes some 50 MB, and the engine would notice that only much later.
    image.release();
    picture.release();
  }
}

async function toPhoto(asset: ImagePickerAsset): Promise<PickedPhoto> {
  const { uri, fileSize: bytes, mimeType } = asset;
  const { width, height, isPng, quality } = planPhoto({ ...asset, bytes, mimeType });
  const picture = edit(uri);
  // By one side, as some phones tell the sides of an upright photo the wrong way round.
  if (width < asset.width) picture.resize(width > height ? { width } : { height });
  return save(picture, { format: isPng ? SaveFormat.PNG : SaveFormat.JPEG, compress: quality });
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
    const options = { format: SaveFormat.JPEG, compress: SQUARE_QUALITY, base64: true };
    return (await save(square, options)).base64 ?? null;
  },

  getFile: () => undefined,
};
