/** A device from which the account was opened lately. */
export interface AccessDevice {
  id: number | string;
  /** "Chrome on Windows". */
  displayed_name?: string;
  accessed_at_timestamp?: number;
}
