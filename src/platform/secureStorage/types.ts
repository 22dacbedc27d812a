export type BiometricSensor = 'Touch ID' | 'Face ID';

export interface BiometricPromptTexts {
  title: string;
  description?: string;
  cancel: string;
}

export interface SecureEntryOptions {
  /** The key-chain service that the entry belongs to. */
  service: string;
  /** With these texts the member passes a biometric check before the value is written or read. */
  guard?: BiometricPromptTexts;
}

export interface SecureStorage {
  /** Nothing when the phone has no sensor or the member has enrolled no finger or face. */
  availableSensor(): Promise<BiometricSensor | undefined>;
  /** Rejects when the check is refused or cancelled, and when a guarded entry is missing. */
  getItem(key: string, options: SecureEntryOptions): Promise<string | null>;
  setItem(key: string, value: string, options: SecureEntryOptions): Promise<void>;
  /** Tells whether a value is kept, without any check. */
  hasItem(key: string, options: SecureEntryOptions): Promise<boolean>;
  removeItem(key: string, options: SecureEntryOptions): Promise<void>;
}
