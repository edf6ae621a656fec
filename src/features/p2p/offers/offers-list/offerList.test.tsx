/*
 * Checks what a reader sees when the market fails, is empty or holds only offline traders, and how
 * a preview states its limit. The first three tests render the connected list against a fake
 * server, so a request passes through the routine and the store before the screen changes. The
 * last one renders a single item with its own fee and precision.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { sessionFeature } from '@/core/session/feature';
import { stateGo } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offer } from '../example';
import type { OfferRecord, OffersFilters } from '../records';
import { OffersList, offersListFeature } from '.';
import { loadOffers } from './actions';
import { OfferItem } from './OfferItem';

const sellers: OffersFilters = { offerType: 'sell', coin: 'btc', countryCode: 'vn' };
/**
 * The session feature is mounted too, as the view asks who the reader is. The store is handed back
 * for tests that dispatch.
 */
const show = () => renderApp(<OffersList hideOfferHeader filters={sellers} />, offersListFeature, sessionFeature).store;

test('a market that did not answer can be asked again', async () => {
  server.isAway();
  show();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // The answer has to be in place before the press, which sends the next request.
  server.answers('/api/v1/offers', { offers: [offer({ username: 'minhanh' })] });
  fireEvent.press(retry);
  expect(await screen.findByText('minhanh')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

// The list holds 'sell' offers, so the button beneath it creates a 'buy' one.
test('where nobody sells, a buyer can publish an offer', async () => {
  server.answers('/api/v1/offers', { offers: [] });
  const store = show();
  // The spy is set before the press, so that it catches the navigation action.
  const dispatch = jest.spyOn(store, 'dispatch');
  expect(await screen.findByText(/No offers right now/)).toBeOnTheScreen();
  fireEvent.press(await screen.findByRole('button', { name: 'Create an offer to buy' }));
  const form = { type: 'root.offerCreate', payload: { doNotPrefillPendingOffer: true, type: 'buy' } };
  expect(dispatch).toHaveBeenCalledWith(stateGo(form));
});

test('where only those who are offline sell, nobody reads that there are no offers', async () => {
  server.answers('/api/v1/offers', { offers: [] });
  const store = show();
  await screen.findByText(/No offers right now/);
  // The same empty answer is read differently once the request says offline: false. The reader
  // then learns that active traders are missing, not that there are no offers.
  act(() => void store.dispatch(loadOffers({ ...sellers, offerScope: 'public', offline: false })));
  expect(await screen.findByText(/^No active trader has an offer like this/)).toBeOnTheScreen();
  expect(screen.queryByText(/No offers right now/)).toBeNull();
});

// The limit is the smaller of max_amount and total_amount, with the fee of 0.01 taken into
// account. For a sale 1.5 / 1.01 gives 1.48514851, for a purchase 1.5 / 0.99 gives 1.51515151. The
// latter is cut off after eight digits; rounding would end in 2. In the third row max_amount is
// the smaller one: 1.01 / 1.01 = 1.
test.each<[Partial<OfferRecord>, string]>([
  [{ offer_type: 'sell', max_amount: '2', total_amount: '1.5' }, 'Maximum: 1.48514851 BTC'],
  [{ offer_type: 'buy', max_amount: '2', total_amount: '1.5' }, 'Maximum: 1.51515151 BTC'],
  [{ offer_type: 'sell', max_amount: '1.01', total_amount: '9' }, 'Maximum: 1 BTC'],
])('the preview of an offer shows its limit as others will see it, without the fee: %j', async (facts, limit) => {
  // Eight digits for btc set where the expected limits are cut.
  const coins = { coin_currencies: ['btc'], coin_names: {}, not_coin_modes: [], precision_digits: { btc: 8 } };
  setEnvConfig({ serverEnv: { trading_fee: 0.01 }, coinCurrencyConfig: coins });
  renderApp(<OfferItem preview isOfferCreator offer={offer(facts)} />);
  expect(await screen.findByTestId('offer-trade-limit')).toHaveTextContent(limit);
  // A preview leads nowhere, so nothing in it may be a link.
  expect(screen.queryByRole('link')).toBeNull();
});
