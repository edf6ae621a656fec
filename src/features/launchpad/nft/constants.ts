/*
 * Names the values for project statuses and the order book, and reads from the server's settings
 * whether the marketplace is on.
 */
import { getServerEnvFromStore } from '@/core/env';

export { isArtuvoProjectsFeatureEnabled } from '@/navigation/menus/isArtuvoProjectsFeatureEnabled';

export const STATUS = {
  ACTIVE: 'ongoing',
  COMING_SOON: 'coming_soon',
  SOLD_OUT: 'sold_out',
  CLOSED: 'closed',
} as const;

export const ORDER_BOOK_STATUS = { PENDING: 'pending', FILLED: 'filled', CANCELLED: 'cancelled' } as const;
/**
 * Tabs are coarser than the orders' own statuses: there is no separate tab value for filled and
 * cancelled.
 */
export const ORDER_BOOK_TAB_STATUS = { OPENING: 'opening', CLOSED: 'closed' } as const;
export const ORDER_BOOK_TYPE = { BUY: 'buy', SELL: 'sell' } as const;

export const ARTUVO_SUPPORTED_LOCALES = ['en', 'vi'] as const;

/** Asked each time: a phone has this code before it has the settings. */
export const isArtuvoMarketplaceEnabled = () => getServerEnvFromStore('artuvo_marketplace_enabled', false);
