import { device } from '@/platform/device/device';
import { RNMivoraIntent } from '@/platform/sdk/RNMivoraIntent';

/**
 * The store that this build was made for. On Android the shell's answer replaces the first value,
 * so read it where it is used instead of keeping a copy.
 */
export let DOWNLOAD_CHANNEL = device.os === 'ios' ? 'AppStore' : 'mivora';

let reading: Promise<string> | undefined;

async function readChannel() {
  // A shell that can't tell leaves the first value.
  const channel = device.os !== 'ios' && (await RNMivoraIntent.getChannel().catch(() => null));
  if (channel) DOWNLOAD_CHANNEL = channel;
  return DOWNLOAD_CHANNEL;
}

/** Asks the shell at its first call, which start-up makes. Never rejects. */
export function whenDownloadChannelIsRead(): Promise<string> {
  reading ??= readChannel();
  return reading;
}
