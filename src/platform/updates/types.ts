export interface InstallableUpdate {
  /** Takes effect at once: the app restarts into it. */
  install(): Promise<void>;
}

export interface UpdatePackage {
  isMandatory: boolean;
  /** Bytes; 0 when the service doesn't tell, then progress is reported as a fraction of 1. */
  packageSize: number;
  /** Resolves with nothing when what arrived can't be installed. */
  download(onProgress: (receivedBytes: number) => void): Promise<InstallableUpdate | undefined>;
}

export interface UpdateService {
  check(): Promise<UpdatePackage | undefined>;
  restartApp(): Promise<void>;
}
