type Factory = (...parameters: unknown[]) => void;
type Define = (factory: Factory, id: number, dependencies: number[]) => void;

declare global {
  /** The numbers of the modules that have been evaluated. */
  var benchModules: number[];
}

/** Runs in the page. Metro's runtime defines every module through `__d`. */
export function watchModules() {
  globalThis.benchModules = [];
  let define: Define;

  const noting: Define = (factory, id, dependencies) => {
    const noted: Factory = (...parameters) => {
      benchModules.push(id);
      factory(...parameters);
    };
    define(noted, id, dependencies);
  };

  Object.defineProperty(globalThis, '__d', {
    get: () => noting,
    set(given: Define) {
      define = given;
    },
  });
}
