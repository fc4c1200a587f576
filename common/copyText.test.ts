/*
 * Takes `copyText` through a success, a rejected write and a write that silently does nothing.
 */
import { clipboard } from '@/platform/device/clipboard';
import { copyText } from './copyText';

test('an older text on the clipboard never passes for a success', async () => {
  expect(await copyText('甲')).toBe(true);
  const write = jest.spyOn(clipboard, 'write');
  write.mockRejectedValueOnce(new Error('refused'));
  expect(await copyText('乙')).toBe(false);
  // This write stores nothing, so the clipboard still holds 甲.
  write.mockResolvedValueOnce();
  expect(await copyText('乙')).toBe(false);
});
