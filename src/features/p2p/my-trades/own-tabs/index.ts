/** The tabs above everything that is one's own in the market: trades, offers, and what one follows. */
export { OwnTabs } from './OwnTabs';
export { useOwnTabs } from './useOwnTabs';
