import { filePart } from '@/platform/device/filePart';
import type { FilePartOptions } from '@/platform/device/filePart.types';

/** Enough for large photos on a slow line. Android itself never gives a stalled request up. */
const TIME_LIMIT_MS = 5 * 60_000;

// No Content-Type: `fetch` writes it, with the form's boundary.
const HEADERS = { Accept: 'application/json', 'X-REQUESTED_WITH': 'XMLHttpRequest' };

/**
 * Posts one local file to the upload host and returns its answer. Rejects with the response when
 * the status isn't 200, with the error when there is no readable answer, with nothing for no path.
 */
export async function uploadImageFile(
  path: string | null | undefined,
  host: string,
  token: string,
  options: FilePartOptions = {},
  /** For whoever wants to end it sooner. */
  controller = new AbortController(),
): Promise<{ key?: string } | null> {
  if (!path || typeof path !== 'string') return Promise.reject();

  const body = new FormData();
  body.append('token', token);
  body.append('file', filePart(path, options));

  const timer = setTimeout(() => controller.abort(), TIME_LIMIT_MS);
  try {
    const response = await fetch(host, {
      method: 'POST',
      headers: HEADERS,
      credentials: 'include',
      body,
      signal: controller.signal,
    });
    if (response.status !== 200) throw response;
    return JSON.parse((await response.text()) || '{}');
  } finally {
    clearTimeout(timer);
  }
}
