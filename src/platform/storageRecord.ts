export interface DeviceStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  /** The pairs come in the order of the keys. */
  multiGet(keys: string[]): Promise<[string, string | null][]>;
}
