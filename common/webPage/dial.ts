import { openUrl } from '@/platform/device/openUrl';

/** Pages name telephone numbers as links, which no web view follows. True when this was one. */
export function dial(link: string): boolean {
  if (!/^tel:/i.test(link)) return false;
  openUrl(link);
  return true;
}
