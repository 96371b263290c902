const start = globalThis.setTimeout;
const started: ReturnType<typeof start>[] = [];

globalThis.setTimeout = new Proxy(start, {
  apply(target, self, parameters) {
    const timer = Reflect.apply(target, self, parameters);
    started.push(timer);
    return timer;
  },
});

// The app leaves some delays running on purpose, such as a toast that waits for its sheet to close.
// One that outlived its test file would keep Jest's worker from exiting.
afterAll(() => {
  for (const timer of started) clearTimeout(timer);
});

export {};
