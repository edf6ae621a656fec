/*
 * Checks which dashboard tab counts as open for a route, and how own offers are sorted into active
 * and paused.
 */
import { offer } from '../offers/example';
import { dashboardTabs, selectedTab } from './dashboardTabs';
import { areAllOffersDisabled, getOffersByStatus } from './offers/offerFilters';

// A status that no tab knows falls back to the trades in progress.
test.each([
  ['root.dashboard.escrow.trades', 'closed', 'Cancelled'],
  ['root.dashboard.escrow.trades', 'never heard of', 'In progress'],
  ['root.dashboard.escrow.offers', undefined, 'My offers'],
  ['root.dashboard.escrow.following_trades', undefined, 'Following'],
])('at %s (%s) the open tab is %s', (type, tradeStatus, text) => {
  const tabs = dashboardTabs('btc', true);
  expect(tabs.find(({ value }) => value === selectedTab(tabs, type, tradeStatus))?.text).toBe(text);
});

test('own offers by whether others see them', () => {
  const offers = { 1: offer({ id: 1 }), 2: offer({ id: 2, disabled: true }), 3: offer({ id: 3, disabled: false }) };
  const count = (status: 'all' | 'active' | 'paused') => getOffersByStatus(offers, status)?.length;
  expect([count('all'), count('active'), count('paused')]).toEqual([3, 2, 1]);
  // An empty set counts as all disabled; offers that are not there at all do not.
  expect([offers, {}, undefined].map(areAllOffersDisabled)).toEqual([false, true, false]);
});
