/** Somebody wants to have the reader in their network of distributors. */
export interface MlmInvitation {
  /** Stands in the link that came by mail. */
  token: string;
  inviter_username: string;
  expired_at_timestamp: number;
}
