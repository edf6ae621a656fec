/*
 * Checks the detailed summary through a real store: each test draws it, dispatches a prepared
 * trade and waits for the text that must follow.
 */
import { act, screen } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { offer } from '../../offers/example';
import { tradePreparatorFeature } from '../../offers/prepared-trade';
import { prepareTradeWithErrorRedirect } from '../../offers/prepared-trade/actions';
import { TradeSummary } from '.';

// The first row has two services, parted by "|||", and expects both names. The second has one
// service with two kinds of card, and expects the kinds.
test.each([
  [{ payment_method: 'MoMo|||ZaloPay' }, 'MoMo, ZaloPay'],
  [{ payment_method: 'Gift Cards', gift_card_type: 'Steam|||Xbox' }, 'Steam, Xbox'],
])('each way to pay is named as people know it', async (ways, words) => {
  const { store } = renderApp(<TradeSummary isDetailed />, sessionFeature, tradePreparatorFeature, {
    slices: [locationSlice],
  });
  // No price is given here, so the offer is shown with its own.
  const prepared = {
    pendingTrade: { coin_amount: '0.001', fiat_amount: '1642176' },
    pendingTradeOffer: offer(ways),
    locationErrorRedirect: null,
  };
  act(() => void store.dispatch(prepareTradeWithErrorRedirect(prepared)));
  expect(await screen.findByText(words)).toBeOnTheScreen();
});

test('the price belongs to the amounts above it, whatever the market does meanwhile', async () => {
  const { store } = renderApp(<TradeSummary isDetailed />, sessionFeature, tradePreparatorFeature, {
    slices: [locationSlice],
  });
  // The two prices differ on purpose: the offer says 1,700,000,000 and the trade 1,625,916,831, so
  // the text expected below can only come from the trade.
  const prepared = {
    pendingTrade: { coin_amount: '0.001', fiat_amount: '1642176', price: 1_625_916_831 },
    pendingTradeOffer: offer({ offer_type: 'sell', fixed_coin_price: '1700000000' }),
    locationErrorRedirect: null,
  };
  act(() => void store.dispatch(prepareTradeWithErrorRedirect(prepared)));
  expect(await screen.findByText('1,625,916,831.00')).toBeOnTheScreen();
});
