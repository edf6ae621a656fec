import type { ReactNode } from 'react';
import type { RootState } from '@/core/store';

interface Reason {
  /** Whether what it says is still so. Without it, it stays until the next try or the next page. */
  holds?: (state: RootState) => boolean;
}

/** A notice on the page; it stays until somebody closes it. */
export interface FlashMessage extends Reason {
  /** Unique within the list. */
  id: string;
  type: 'success' | 'danger' | 'info' | 'warning';
  message: ReactNode;
}

/** A notice that the next page will show. */
export interface CachedFlashMessage extends Reason {
  type: FlashMessage['type'];
  text: ReactNode;
}
