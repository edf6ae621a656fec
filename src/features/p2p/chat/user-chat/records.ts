import type { Written } from '../../trade-room/records';

/** What somebody writes to another user. */
export type MessageToUser = Written & {
  receiver_username: string;
  /** Where it goes, when not into the users' own chat. */
  endpoint?: string;
};
