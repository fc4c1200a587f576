// For Jest. What a test file leaves waiting would later run without its environment, and keep Jest
// from ending.
const waiting = new Set();
for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...args) => {
    const timer = start(...args);
    waiting.add(timer);
    return timer;
  };
}
afterAll(() => {
  for (const timer of waiting) clearTimeout(timer);
});
