/** A bank account that belongs to one user alone. Each key is also that of its label. */
export type VirtualAccount = Record<string, string>;
