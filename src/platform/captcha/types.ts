import type { ComponentType, Ref } from 'react';

export interface CaptchaHandle {
  /** Starts a check; its outcome comes through `onToken` or `onError`. */
  verify(): void;
}

export interface CaptchaProps {
  ref?: Ref<CaptchaHandle>;
  siteKey: string;
  /** The address on whose behalf the check runs. */
  baseUrl: string;
  onToken: (token: string) => void;
  onError: (error: Error) => void;
}

/** Draws nothing until a check runs. */
export type CaptchaView = ComponentType<CaptchaProps>;
