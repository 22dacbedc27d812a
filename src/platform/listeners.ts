type Listener<T> = (value: T) => unknown;

export interface Listeners<T> {
  add(listener: Listener<T>): () => void;
  /** Calls everyone, whatever a listener throws. Returns whether anyone listened. */
  tell(value: T): boolean;
}

/** With `keepMissed`, what is told while nobody listens waits for the first listener. */
export function createListeners<T>({ keepMissed = false } = {}): Listeners<T> {
  const listeners = new Set<{ call: Listener<T> }>();
  const missed: T[] = [];
  return {
    add(call) {
      const entry = { call };
      listeners.add(entry);
      if (missed.length > 0) {
        queueMicrotask(() => {
          for (const value of missed.splice(0)) callSafely(() => call(value));
        });
      }
      return () => {
        listeners.delete(entry);
      };
    },
    tell(value) {
      const told = [...listeners];
      for (const entry of told) callSafely(() => entry.call(value));
      if (keepMissed && told.length === 0) missed.push(value);
      return told.length > 0;
    },
  };
}

/** Keeps a caller going when somebody else's code throws or rejects; developers still see the error. */
export function callSafely<T>(call: () => T): T | undefined {
  try {
    const result = call();
    if (result instanceof Promise) result.catch(console.error);
    return result;
  } catch (error) {
    console.error(error);
    return undefined;
  }
}

/** For calls to a service whose outcome nobody waits for or could act on. */
export function quietly(call: () => unknown): void {
  try {
    Promise.resolve(call()).catch(() => {});
  } catch {
    // The service isn't set up on this device.
  }
}
