import type { ReactNode } from 'react';

/** A notice on the page; it stays until somebody closes it. */
export interface FlashMessage {
  /** Unique within the list. */
  id: string;
  type: 'success' | 'danger' | 'info' | 'warning';
  message: ReactNode;
}

/** A notice that the next page will show. */
export interface CachedFlashMessage {
  type: FlashMessage['type'];
  text: ReactNode;
}
