/** Something for a user, which waits at an address. */
export interface GiftBox {
  link?: string;
}
