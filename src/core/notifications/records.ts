/** Something that the exchange tells one user. */
export interface UserNotification {
  id: number;
  /** Not yet seen, seen in the list, or opened. */
  status: 'pending' | 'viewed' | 'read';
  /** The kind; chooses the icon. */
  classification: string;
  /** The page that it leads to. */
  path: string;
  message: string;
  /** When it was made, in unix seconds; the first that is there counts. */
  unixTime?: number;
  unix_time?: number;
}

export interface NotificationList {
  notifications: UserNotification[];
  meta?: { pending_count?: number; current_page?: number; total_pages?: number };
}
