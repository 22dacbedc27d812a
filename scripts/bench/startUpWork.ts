import { createContext, Script } from 'node:vm';

/** Stands for whatever the phone's own code would offer: it can be read, called and built, and gives itself. */
const anything = (): unknown =>
  new Proxy(function () {}, {
    get: (target, key) => {
      if (key === 'then') return undefined;
      if (key === 'length') return 0;
      if (key === 'prototype') return target.prototype;
      if (key === Symbol.toPrimitive) return () => 0;
      if (key === Symbol.iterator) return function* () {};
      return anything();
    },
    apply: anything,
    construct: () => anything() as object,
    has: () => true,
  });

const phone = () => {
  const natives = new Proxy({}, { get: anything });
  const nothing = () => undefined;
  const world: Record<string, unknown> = {
    console: { log: nothing, info: nothing, warn: nothing, debug: nothing, error: nothing },
    performance,
    queueMicrotask: nothing,
    setImmediate: nothing,
    setInterval: nothing,
    setTimeout: nothing,
    clearTimeout: nothing,
    TextDecoder,
    TextEncoder,
    __turboModuleProxy: anything,
    nativeModuleProxy: natives,
    nativeFabricUIManager: anything(),
    nativeLoggingHook: nothing,
    RN$Bridgeless: true,
    RN$registerCallableModule: nothing,
    expo: {
      modules: natives,
      EventEmitter: class {},
      SharedObject: class {},
      SharedRef: class {},
      NativeModule: class {},
    },
  };
  for (const name of ['globalThis', 'global', 'window', 'self']) world[name] = world;
  return createContext(world);
};

/** The milliseconds of processor time that the phone's script needs until the app has registered itself. */
export const startUpWork = (script: string) => {
  const compiled = new Script(script);
  const world = phone();
  const before = process.cpuUsage();
  compiled.runInContext(world);
  const { user, system } = process.cpuUsage(before);
  return (user + system) / 1000;
};
