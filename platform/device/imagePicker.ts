import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { getCentreSquare } from './getCentreSquare';
import type { ImagePicker, PickedPhoto } from './imagePicker.types';

const SQUARE_QUALITY = 90;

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

type Picture = Omit<PickedPhoto, 'base64'> & { base64?: string | null };

function toPhoto({ uri, width, height, base64 }: Picture): PickedPhoto {
  if (!base64) throw new Error('The picture could not be read');
  return { uri, width, height, base64 };
}

async function saveAsJpeg(picture: ImageManipulatorContext, quality: number) {
  const image = await picture.renderAsync();
  return toPhoto(
    await image.saveAsync({ format: SaveFormat.JPEG, compress: quality / 100, base64: true }),
  );
}

export const imagePicker: ImagePicker = {
  async pickPhotos({ limit, quality, compressFromKB = 0 }) {
    // To the system's picker a limit of 0 means no limit.
    if (limit < 1) return [];
    const assets = await openLibrary({
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: true,
      base64: true,
    });
    // The pickers of older Android versions ignore the limit.
    const photos = assets.slice(0, limit).map(async (asset) => {
      const isSmall = asset.fileSize !== undefined && asset.fileSize < compressFromKB * 1024;
      return isSmall ? toPhoto(asset) : saveAsJpeg(edit(asset.uri), quality);
    });
    return Promise.all(photos);
  },

  async pickSquare(side) {
    const [asset] = await openLibrary({ allowsEditing: true, aspect: [1, 1] });
    if (!asset) return null;
    // The editor of iOS lets a wide picture through uncropped.
    const square = edit(asset.uri).crop(getCentreSquare(asset));
    return saveAsJpeg(square.resize({ width: side, height: side }), SQUARE_QUALITY);
  },

  getFile: () => undefined,
};
