/** What the biometric dialog does: read the saved credential or save one. */
export const BiometricPromptDialogType = { PROMPT: 0, SETUP: 1 } as const;

export type BiometricPromptDialogType = (typeof BiometricPromptDialogType)[keyof typeof BiometricPromptDialogType];
