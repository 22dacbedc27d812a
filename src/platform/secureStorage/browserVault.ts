/**
 * Enciphers texts with an AES-GCM key that is kept in IndexedDB. `encipher` joins the IV and the
 * cipher into one Base64 text, and `decipher` cuts them apart again at `RANDOM_BYTES`, so a new
 * length would make kept texts unreadable.
 */
const DATABASE = 'tav-vault';
const STORE = 'keys';
const RANDOM_BYTES = 12;

/** AES-GCM under a key that the browser keeps and never shows, not even to this app. */
export async function encipher(text: string): Promise<string> {
  // AES-GCM must not use an IV twice under one key, so each text gets a new one.
  const iv = crypto.getRandomValues(new Uint8Array(RANDOM_BYTES));
  const cipher = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), new TextEncoder().encode(text));
  // The text `hello` gives 12 bytes of IV, 5 of cipher and 16 of tag: 33 bytes, or 44 characters.
  return btoa(String.fromCharCode(...iv, ...new Uint8Array(cipher)));
}

/** Nothing when the text was enciphered under another key, as after the browser's data was partly cleared. */
export async function decipher(text: string): Promise<string | null> {
  try {
    const bytes = Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
    const iv = bytes.slice(0, RANDOM_BYTES);
    const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await getKey(), bytes.slice(RANDOM_BYTES));
    return new TextDecoder().decode(plain);
  } catch {
    return null;
  }
}

let key: Promise<CryptoKey> | undefined;

function getKey(): Promise<CryptoKey> {
  // Keeps the promise and not the key, so calls that come while it loads share one key.
  key ??= loadKey();
  return key;
}

async function loadKey(): Promise<CryptoKey> {
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await finish(opening);
  // A new transaction for each step, because one closes by itself while the key is being made.
  const keys = (mode: IDBTransactionMode) => database.transaction(STORE, mode).objectStore(STORE);
  const kept: CryptoKey | undefined = await finish(keys('readonly').get('key'));
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  await finish(keys('readwrite').put(made, 'key'));
  return made;
}

function finish<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
