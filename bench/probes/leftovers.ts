import type * as Mobx from 'mobx';

declare global {
  var benchLeftovers: {
    /** One description for each timer, listener, socket and store reaction that is alive. */
    alive(): string[];
    /** Takes the number of MobX's module. */
    watchReactions(id: number): void;
  };
}

/** Runs in the page. */
export function watchLeftovers() {
  const alive = new Map<unknown, string>();
  const gist = (callback: unknown) => String(callback).replace(/\s+/g, ' ').slice(0, 90);

  function watchTimer(start: string, stop: string, kind: string, repeats = false) {
    const [begin, end] = [Reflect.get(globalThis, start), Reflect.get(globalThis, stop)];
    Reflect.set(globalThis, start, (callback: (...given: unknown[]) => void, ...rest: unknown[]) => {
      const fire = (...given: unknown[]) => {
        if (!repeats) alive.delete(`${kind} ${id}`);
        callback(...given);
      };
      const id: number = begin(fire, ...rest);
      alive.set(`${kind} ${id}`, `${start} ${gist(callback)}`);
      return id;
    });
    Reflect.set(globalThis, stop, (id: number) => {
      alive.delete(`${kind} ${id}`);
      end(id);
    });
  }
  watchTimer('setTimeout', 'clearTimeout', 'timer');
  watchTimer('setInterval', 'clearInterval', 'timer', true);
  watchTimer('requestAnimationFrame', 'cancelAnimationFrame', 'frame');
  watchTimer('requestIdleCallback', 'cancelIdleCallback', 'idle');

  // Only on what outlives a screen: an element takes its listeners with it.
  const listeners: { target: EventTarget; type: string; listener: unknown; capture: boolean }[] = [];
  const lasts = (target: EventTarget) =>
    [window, document, document.body, visualViewport].some((other) => other === target) ||
    target instanceof MediaQueryList;

  for (const method of ['addEventListener', 'removeEventListener'] as const) {
    const original = EventTarget.prototype[method];
    EventTarget.prototype[method] = function (this: EventTarget | undefined, type, listener, options) {
      const target = this ?? window;
      const capture = Boolean(typeof options === 'object' ? options?.capture : options);
      const index = listeners.findIndex(
        (held) =>
          held.target === target &&
          held.type === type &&
          held.listener === listener &&
          held.capture === capture,
      );
      if (method === 'removeEventListener' && index >= 0) listeners.splice(index, 1);
      if (method === 'addEventListener' && index < 0 && lasts(target))
        listeners.push({ target, type, listener, capture });
      original.call(target, type, listener, options);
    };
  }

  globalThis.WebSocket = class extends WebSocket {
    constructor(...given: ConstructorParameters<typeof WebSocket>) {
      super(...given);
      alive.set(this, `socket ${new URL(this.url).pathname}`);
      this.addEventListener('close', () => alive.delete(this));
    }
  };

  globalThis.benchLeftovers = {
    alive: () => [
      ...alive.values(),
      ...listeners.map(({ type, listener }) => `${type} listener ${gist(listener)}`),
    ],

    watchReactions(id) {
      const { prototype }: typeof Mobx.Reaction = Reflect.get(globalThis, '__r')(id).Reaction;
      const { track, dispose } = prototype;
      prototype.track = function (this: Mobx.Reaction, view) {
        // An observer component's own reaction ends when React unmounts it.
        if (!this.name_.startsWith('observer')) alive.set(this, 'store reaction');
        track.call(this, view);
      };
      prototype.dispose = function (this: Mobx.Reaction) {
        alive.delete(this);
        dispose.call(this);
      };
    },
  };
}
