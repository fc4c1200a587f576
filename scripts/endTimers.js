// For Jest. What a test file leaves waiting would later run without its environment, and keep Jest
// from ending. What is still under way then starts no timer any more.
const waiting = new Set();
let isOver = false;
for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...args) => {
    const timer = start(...args);
    if (isOver) clearTimeout(timer);
    else waiting.add(timer);
    return timer;
  };
}
afterAll(() => {
  isOver = true;
  for (const timer of waiting) clearTimeout(timer);
});
