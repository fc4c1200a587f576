const { createServer } = require('node:net');

/** A browser tries both for `localhost`, and a server is content with the one that another leaves free. */
const ADDRESSES = ['127.0.0.1', '::1'];

/** Any other error says that this machine lacks the address, or refuses the port to everybody. */
const isTakenOn = (host, port) =>
  new Promise((resolve) => {
    const server = createServer().on('error', ({ code }) => resolve(code === 'EADDRINUSE'));
    server.listen({ host, port }, () => server.close(() => resolve(false)));
  });

/** Ends the command if another program has its port. */
async function refuseTakenPort(port, command) {
  const answers = await Promise.all(ADDRESSES.map((host) => isTakenOn(host, port)));
  if (!answers.includes(true)) return;
  console.error(`Port ${port} is in use. Choose another: ${command} ${port + 1}`);
  process.exit(1);
}

module.exports = { refuseTakenPort };
