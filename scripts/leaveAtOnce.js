// Loaded by every process that Jest starts. A test worker leaves as soon as it is told to: clearing its
// memory away takes longer than Jest waits, which then tells of a leak.
const END = 2;
if (process.env.JEST_WORKER_ID) process.on('message', ([type]) => type === END && process.exit());
