/*
 * Lets her pick images through a browser's file dialog and encodes them anew on a canvas. For
 * `pickPhotos` each file is decoded, planned, drawn and kept under a new object URL, by which
 * `getFile` finds it later for an upload. `pickSquare` takes one file through the same drawing,
 * but returns text and keeps nothing.
 */
import { getCentreSquare } from './getCentreSquare';
import type { ImagePicker, PickedPhoto } from './imagePicker.types';
import { planPhoto } from './planPhoto';

/**
 * Holds the newly encoded files, not those she chose; `toPhoto` fills it.
 */
const filesByUri = new Map<string, File>();

function chooseFiles(multiple: boolean) {
  return new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept: 'image/*', multiple, hidden: true });
    // Serves both events: after a cancel there are no files, so the list is empty. Without the
    // cancel event the promise would stay open.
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
    // Cuts the head up to the comma, which base64 itself never contains:
    // "data:image/jpeg;base64,AAAA" becomes "AAAA".
    reader.onload = () => resolve(String(reader.result).replace(/^.*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

/** Draws that part of the picture in a new size. */
function draw(
  picture: ImageBitmap,
  part: { originX: number; originY: number; width: number; height: number },
  { width, height }: { width: number; height: number },
  format: { type: string; quality: number },
) {
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The picture could not be drawn');
  if (format.type === 'image/jpeg') {
    // Else it would turn what is transparent black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, width, height);
  }
  context.imageSmoothingQuality = 'high';
  const { originX, originY } = part;
  // Crops and scales in one step. For a square of 200 from 4000 x 3000, the part starts at 500, 0
  // with sides of 3000 and fills 200 x 200.
  context.drawImage(picture, originX, originY, part.width, part.height, 0, 0, width, height);
  // Frees the decoded pixels early. A closed bitmap tells 0 for its sides, so callers read them
  // before they call `draw`.
  picture.close();
  return canvas.convertToBlob(format);
}

/** Rejects for a file that is no picture. */
async function toPhoto(file: File): Promise<PickedPhoto> {
  const picture = await createImageBitmap(file);
  const { width, height } = picture;
  const plan = planPhoto({ width, height, mimeType: file.type, bytes: file.size });
  const type = plan.isPng ? 'image/png' : 'image/jpeg';
  const whole = { originX: 0, originY: 0, width, height };
  const photo = await draw(picture, whole, plan, { type, quality: plan.quality });
  const uri = URL.createObjectURL(photo);
  // The name follows the type: "image/jpeg" gives "photo.jpeg".
  filesByUri.set(uri, new File([photo], type.replace('image/', 'photo.'), { type }));
  return { uri, width: plan.width, height: plan.height };
}

async function cropToSquare(file: File, side: number) {
  const picture = await createImageBitmap(file);
  const square = { width: side, height: side };
  return draw(picture, getCentreSquare(picture), square, { type: 'image/jpeg', quality: 0.9 });
}

export const imagePicker: ImagePicker = {
  async pickPhotos(limit) {
    if (limit < 1) return { photos: [], surplus: 0 };
    // A file dialog knows only "one" and "many".
    const files = await chooseFiles(limit > 1);
    // With a limit of 5 and seven files, five are encoded and the surplus is 2.
    const chosen = files.slice(0, limit);
    return {
      photos: await Promise.all(chosen.map((file) => toPhoto(file).catch(() => null))),
      surplus: files.length - chosen.length,
    };
  },

  async pickSquare(side) {
    const [file] = await chooseFiles(false);
    return file ? readBase64(await cropToSquare(file, side)) : null;
  },

  getFile: (uri) => filesByUri.get(uri),
};
