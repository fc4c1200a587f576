import { getCentreSquare } from './getCentreSquare';
import type { ImagePicker, PickedPhoto } from './imagePicker.types';

const filesByUri = new Map<string, File>();

function chooseFiles(multiple: boolean) {
  return new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept: 'image/*', multiple, hidden: true });
    const finish = () => {
      resolve([...(input.files ?? [])]);
      input.remove();
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Safari sends no events for an input outside the page.
    document.body.append(input);
    input.click();
  });
}

function readBase64(file: Blob) {
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^.*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

/** Rejects for a file that is no picture. */
async function toPhoto(file: File): Promise<PickedPhoto> {
  const picture = await createImageBitmap(file);
  const { width, height } = picture;
  picture.close();
  const uri = URL.createObjectURL(file);
  filesByUri.set(uri, file);
  return { uri, width, height };
}

async function cropToSquare(file: File, side: number) {
  const picture = await createImageBitmap(file);
  const canvas = new OffscreenCanvas(side, side);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The picture could not be drawn');
  // JPEG would turn what is transparent black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, side, side);
  context.imageSmoothingQuality = 'high';
  const { originX, originY, width, height } = getCentreSquare(picture);
  context.drawImage(picture, originX, originY, width, height, 0, 0, side, side);
  picture.close();
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
}

export const imagePicker: ImagePicker = {
  async pickPhotos(limit) {
    if (limit < 1) return [];
    // A file dialog knows only "one" and "many".
    const files = await chooseFiles(limit > 1);
    return Promise.all(files.slice(0, limit).map((file) => toPhoto(file).catch(() => null)));
  },

  async pickSquare(side) {
    const [file] = await chooseFiles(false);
    return file ? readBase64(await cropToSquare(file, side)) : null;
  },

  getFile: (uri) => filesByUri.get(uri),
};
