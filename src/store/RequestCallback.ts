// How workers answer the screen that asked. Callbacks travel in the payload and are never sent to a server.

/** `callback(result)` after success, `callback(null, reason)` after failure. */
export type RequestCallback<Result, Reason = string> = (result: Result | null, reason?: Reason) => void;

/** `callback(true)` after success, `callback(false, message)` after failure. */
export type FlagCallback = (done: boolean, message?: string) => void;

export interface SplitCallbacks<Result = void> {
  onSuccess?: (result: Result) => void;
  onError?: (message?: string) => void;
}
