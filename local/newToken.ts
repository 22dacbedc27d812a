/*
 * Makes random tokens: 24 bytes become 32 URL-safe characters.
 */
import { randomBytes } from 'node:crypto';

export const newToken = () => randomBytes(24).toString('base64url');
