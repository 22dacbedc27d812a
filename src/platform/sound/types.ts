export interface Sound {
  /** From the beginning, also while it still plays. */
  play(): void;
  /** 0 to 1. */
  setVolume(volume: number): void;
  release(): void;
}

/** `source` is what `require` gives for a sound file. */
export type LoadSound = (source: number | string) => Sound;
