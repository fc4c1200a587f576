import { File } from 'expo-file-system';
import { Image, type ImageRef } from 'expo-image';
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
import { Platform, ToastAndroid } from 'react-native';
import { getCentreSquare } from './getCentreSquare';
import type { ImagePicker, PickedPhoto } from './imagePicker.types';
import { planPhoto } from './planPhoto';

const SQUARE_QUALITY = 0.9;

// The package's browser types call the module a class, which fails the browser's type check.
const edit = (source: string | ImageRef) =>
  (
    ImageManipulator as unknown as {
      manipulate(source: string | ImageRef): ImageManipulatorContext;
    }
  ).manipulate(source);

/** Before its own photo picker, most phones opened a file manager, where a tap takes one photo. */
const hasFileManager = Platform.OS === 'android' && Platform.Version < 33;

/** There she may choose "all". The package copies each of them before it hands over any. */
const MOST_COPIES = 50;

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

/** Shrinks while it decodes: whole, a photo of 50 megapixels takes 200 MB. */
function decodeSmaller(uri: string, { width, height }: { width: number; height: number }) {
  // A square, as some phones tell the sides of an upright photo the wrong way round.
  const side = Math.max(width, height);
  return Image.loadAsync(uri, { maxWidth: side, maxHeight: side });
}

async function toPhoto(asset: ImagePickerAsset): Promise<PickedPhoto> {
  const { uri, fileSize: bytes, mimeType } = asset;
  const plan = planPhoto({ ...asset, bytes, mimeType });
  const smaller = plan.width < asset.width ? await decodeSmaller(uri, plan) : undefined;
  const format = plan.isPng ? SaveFormat.PNG : SaveFormat.JPEG;
  return save(edit(smaller ?? uri), { format, compress: plan.quality }).finally(() =>
    smaller?.release(),
  );
}

/** The package copies each photo into the app's cache, and leaves it there. */
function deleteCopy({ uri }: ImagePickerAsset) {
  // What it can't recognise it leaves where it is: that is hers.
  if (!/^file:.*\/caches?\//i.test(uri)) return;
  try {
    // Under the browser's type check the package's file can't be deleted.
    (new File(uri) as unknown as { delete(): void }).delete();
  } catch {
    // Android clears the cache by itself when it needs room.
  }
}

export const imagePicker: ImagePicker = {
  async pickPhotos(limit) {
    const photos: (PickedPhoto | null)[] = [];
    // To the system's picker a limit of 0 means no limit.
    if (limit < 1) return { photos, surplus: 0 };
    // The system's own message shows over the other app.
    if (hasFileManager && limit > 1) ToastAndroid.show('长按可多选', ToastAndroid.LONG);
    const assets = await openLibrary({
      allowsMultipleSelection: limit > 1,
      // File managers ignore a limit, and with hers the package hides what was too many.
      selectionLimit: hasFileManager ? MOST_COPIES : limit,
      orderedSelection: true,
    });
    for (const [place, asset] of assets.entries()) {
      // One after the other: together they would need more memory than a phone has.
      if (place < limit) photos.push(await toPhoto(asset).catch(() => null));
      deleteCopy(asset);
    }
    return { photos, surplus: assets.length - photos.length };
  },

  async pickSquare(side) {
    const [asset] = await openLibrary({ allowsEditing: true, aspect: [1, 1] });
    if (!asset) return null;
    // The editor of iOS lets a wide picture through uncropped.
    const square = edit(asset.uri).crop(getCentreSquare(asset));
    square.resize({ width: side, height: side });
    const options = { format: SaveFormat.JPEG, compress: SQUARE_QUALITY, base64: true };
    const { base64 } = await save(square, options).finally(() => deleteCopy(asset));
    return base64 ?? null;
  },

  getFile: () => undefined,
};
