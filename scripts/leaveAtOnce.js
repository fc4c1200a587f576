// Loaded by every process that Jest starts. Once a test worker has nothing left to do, it leaves
// without clearing its memory away: that takes longer than Jest waits, which then tells of a leak.
if (process.env.JEST_WORKER_ID) process.on('exit', (code) => process.exit(code));
