import { clipboard } from '@/platform/device/clipboard';

/** Tells whether the text is on the clipboard now. */
export async function copyText(text: string): Promise<boolean> {
  try {
    await clipboard.write(text);
    // A phone can refuse without an error, and then still holds an older text.
    return !!text && (await clipboard.read()) === text;
  } catch {
    return false;
  }
}
