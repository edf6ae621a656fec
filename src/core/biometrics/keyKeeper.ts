/** Sees the user's finger or face, and keeps their key. */
export interface KeyKeeper {
  isAvailable(): Promise<boolean>;
  /** Only sees that the user is there. */
  seeUser(): Promise<boolean>;
  has(userId: number | string): Promise<boolean>;
  save(userId: number | string, secret: string): Promise<void>;
  remove(userId: number | string): Promise<void>;
  /** Gives the code that servers take; nothing when it was not confirmed, and the user knows why. */
  confirm(userId: number | string, message: string): Promise<string | undefined>;
}

let around: KeyKeeper | undefined;

/** This device does it all by itself. The website can do none of it, but a phone app around it may. */
export const connectKeyKeeper = (keeper: KeyKeeper | undefined) => {
  around = keeper;
};
export const keeperAround = () => around;
