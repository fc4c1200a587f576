/*
 * Holds a real port on one loopback address, then frees it, and checks that `refuseTakenPort` ends
 * the command only in the first case.
 */
import { once } from 'node:events';
import { createServer } from 'node:net';
import { refuseTakenPort } from './refuseTakenPort';

test('a port is refused while another program has it on one address of localhost alone', async () => {
  // Unless stubbed, a refusal would end the Jest process itself.
  const exit = jest.spyOn(process, 'exit').mockReturnValue(undefined as never);
  const error = jest.spyOn(console, 'error').mockReturnValue();
  const other = createServer().listen(0, '127.0.0.1');
  // Port 0 lets the system choose, so the number is known only once the server listens.
  await once(other, 'listening');
  const { port } = Object(other.address());

  await refuseTakenPort(port, 'npm start');
  expect(exit).toHaveBeenCalledWith(1);
  expect(error.mock.calls).toEqual([[expect.stringContaining(`npm start ${port + 1}`)]]);

  exit.mockClear();
  await once(other.close(), 'close');
  await refuseTakenPort(port, 'npm start');
  expect(exit).not.toHaveBeenCalled();
});
