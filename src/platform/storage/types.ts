export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  /**
   * Every key there is. In a browser that includes what pages of the same address keep,
   * so pick out your own before you remove anything.
   */
  getAllKeys(): Promise<string[]>;
  multiGet(keys: readonly string[]): Promise<Record<string, string | null>>;
  multiSet(values: Readonly<Record<string, string>>): Promise<void>;
  multiRemove(keys: readonly string[]): Promise<void>;
}
