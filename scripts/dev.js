// The app with fast refresh and the local service, in one process on one port.
const { refuseTakenPort } = require('./refuseTakenPort');
const { run } = require('./run');

const port = Number(process.argv[2] || process.env.PORT || 8080);
const args = ['start', '--web', '--localhost', '--port', `${port}`];
const env = { WITH_LOCAL_SERVICE: '1', BROWSER: 'none' };

refuseTakenPort(port, 'npm run dev').then(() => process.exit(run('expo', args, { env }) ? 0 : 1));
