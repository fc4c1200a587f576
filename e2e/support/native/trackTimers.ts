const { setTimeout, setInterval } = globalThis;

/** Notes every timer to come. Returns a function that ends them, as the end of an app would. */
export function trackTimers() {
  const timers: Parameters<typeof clearTimeout>[0][] = [];
  const tracked =
    (start: typeof setInterval) =>
    (callback: () => void, ms?: number, ...rest: []) => {
      const timer = start(callback, ms, ...rest);
      timers.push(timer);
      return timer;
    };
  Object.assign(globalThis, { setTimeout: tracked(setTimeout), setInterval: tracked(setInterval) });

  return () => {
    Object.assign(globalThis, { setTimeout, setInterval });
    for (const timer of timers) clearTimeout(timer);
  };
}
