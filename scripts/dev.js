// The app with fast refresh and the local service, in one process on one port.
const { run } = require('./run');

const port = process.argv[2] || process.env.PORT || '8080';
const env = { WITH_LOCAL_SERVICE: '1', BROWSER: 'none' };

process.exit(run('expo', ['start', '--web', '--localhost', '--port', port], { env }) ? 0 : 1);
