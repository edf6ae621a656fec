/*
 * Runs the offer-details feature in a rendered app against a fake server. The tests of loading and
 * blocking go through start(), which sets the server's answers, renders a small owner view and
 * hands back the store with a way to open offers; they then press the real buttons and look at the
 * screen, the store or the requests sent. The remaining tests render single parts of the page with
 * a made-up offer and need no loading.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useSelector } from 'react-redux';
import { setEnvConfig } from '@/core/env/globals';
import { EventPool } from '@/core/market';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offer } from '../example';
import { offerPriceFeature } from '../offer-price';
import { OfferProfileBlocking, offerDetailsFeature, selectOfferDetails, selectShownOffer } from '.';
import { loadOffer } from './actions';
import { OfferAdvertisement } from './page/OfferAdvertisement';
import { OfferLimitRange } from './page/OfferLimitRange';
import { OfferPartner } from './page/OfferPartner';

/**
 * Takes the offer from the store as a page would, so a block recorded in the slice comes back as a
 * new isBlocked. It draws nothing until an offer is loaded.
 */
function Owner() {
  const shown = useSelector(selectShownOffer);
  return shown && <OfferProfileBlocking username={shown.username} isBlocked={shown.blocked_by_current_user} />;
}

/**
 * The answers have to be set before an offer is opened. Dispatching returns before the offer has
 * arrived, so open() waits until the store shows the id asked for.
 */
const start = () => {
  server.answers('/api/v1/offers/1', offer({ id: 1, username: 'minhanh', price: '2' }));
  server.answers('/api/v1/offers/2', offer({ id: 2, username: 'tuan_p2p', blocked_by_current_user: true }));
  const { store } = renderApp(<Owner />, offerDetailsFeature, offerPriceFeature);
  const open = async (id: number) => {
    act(() => void store.dispatch(loadOffer({ id })));
    await waitFor(() => expect(selectShownOffer(store.getState())?.id).toBe(id));
  };
  return { store, open };
};
/**
 * The first press only opens the dialog; it is "Yes" that runs onConfirm and sends the request.
 */
const confirm = async (button: string) => {
  fireEvent.press(await screen.findByRole('button', { name: button }));
  fireEvent.press(await screen.findByRole('button', { name: 'Yes' }));
};
const block = (username: string) => `/api/v1/profile/${username}/update_block`;

test('an offer opens with the price of this moment', async () => {
  setEnvConfig({ serverEnv: { trading_fee: 0.01 } });
  EventPool.exchangeRates = { binance_BTCUSD: '50' };
  const { store, open } = start();
  await open(1);
  // A rate of 50 times a price of 2 gives 100 before the fee, and the fee of 0.01 adds 1 to make
  // 101.
  expect(selectShownOffer(store.getState())).toMatchObject({ price_per_coin: 101, price_per_coin_before_fee: 100 });

  // No answer was set for this id. Offer 1 was open until now, so a null offer shows that a failed
  // load also clears the one before.
  act(() => void store.dispatch(loadOffer({ id: 404 })));
  await waitFor(() => expect(selectOfferDetails(store.getState())).toMatchObject({ offerNotFound: true, offer: null }));
});

test('an owner is blocked', async () => {
  const { open } = start();
  await open(1);
  server.answers(block('minhanh'), { is_blocked: true }, { method: 'POST' });
  await confirm('Block');
  expect(await screen.findByRole('button', { name: 'Unblock' })).toBeOnTheScreen();
  expect(server.requests.at(-1)?.body).toMatchObject({ is_blocked: true });
});

test('an owner whose block was carried out unheard shows as blocked', async () => {
  const { open } = start();
  await open(1);
  server.isAway();
  await confirm('Block');
  const sent = () => server.requests.filter(({ path }) => path === block('minhanh'));
  await waitFor(() => expect(sent()).toHaveLength(1));
  // The key travels in the body of the block request, so the address of its outcome can't be
  // answered until that request has been seen.
  const { request_key } = (sent()[0]?.body ?? {}) as { request_key?: string };
  server.answers(`/api/v1/requests/${request_key}/outcome`, { answer: { is_blocked: true } }, { method: 'POST' });
  expect(await screen.findByRole('button', { name: 'Unblock' }, { timeout: 12_000 })).toBeOnTheScreen();
  // Still one request: the outcome was asked for, and the block wasn't sent a second time.
  expect(sent()).toHaveLength(1);
});

test('somebody who cannot be let back stays blocked', async () => {
  const { open } = start();
  await open(2);
  server.refuses(block('tuan_p2p'), 'No.', { method: 'POST' });
  await confirm('Unblock');
  expect(await screen.findByText("That didn't work. Please try again.")).toBeOnTheScreen();
  expect(server.requests.at(-1)?.body).toMatchObject({ is_blocked: false });
  // The label follows the stored flag, so a refusal must leave that flag as it was.
  expect(screen.getByRole('button', { name: 'Unblock' })).toBeOnTheScreen();
});

test('the answer about one owner says nothing about the next', async () => {
  const { store, open } = start();
  await open(2);
  // The delay of 60 ms keeps this answer on its way while offer 1 is opened; the wait of 100 ms
  // further down lets it arrive.
  server.answers(block('tuan_p2p'), { is_blocked: false }, { method: 'POST', delay: 60 });
  await confirm('Unblock');
  await open(1);
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  // The field has to be missing altogether: even false would mean that the answer for tuan_p2p was
  // written into the offer of minhanh.
  expect(selectShownOffer(store.getState())).not.toHaveProperty('blocked_by_current_user');
});

test('the upper limit is what is left where that is less than the offer allows', () => {
  renderApp(<OfferLimitRange offer={offer({ max_amount: '0.05', total_amount: '0.02' })} onAmountChange={jest.fn()} />);
  expect(screen.getByText(/^0\.02 /)).toBeOnTheScreen();
  expect(screen.queryByText(/^0\.05 /)).toBeNull();
});

test.each([
  ['sell', false, 'You pay by'],
  ['buy', false, "You're paid by"],
  // Who takes it does the opposite of its owner.
  ['sell', true, 'Payment method'],
  ['buy', true, 'Payment method'],
] as const)('of an offer to %s, own: %s, it reads "%s"', (offer_type, isMyOffer, label) => {
  // Whoever takes a sell offer is the one who pays. The owner gets one neutral label for both
  // types, which the last two rows check.
  renderApp(<OfferAdvertisement offer={offer({ offer_type })} {...{ isMyOffer }} paymentMethod={['local_bank']} />);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

test("a bank account that was refused isn't on the owner's file, and none reads as if there were no account", () => {
  // With the phone and the document verified, a "Not verified" on the screen can only come from
  // the bank account.
  const proved = { phone_number_status: 'verified', doc_status: 'verified' } as const;
  const banks = (['verified', 'verifying', 'rejected', 'permanently_rejected', 'empty'] as const).map(
    bank_verification_status => {
      const user_infos = { ...proved, bank_verification_status };
      const { unmount } = renderApp(<OfferPartner offer={offer({ user_infos })} />);
      const read = ['On file', 'Not verified'].filter(words => screen.queryByText(words));
      // Without this the texts of one status would still be found while the next is checked.
      unmount();
      return read.join();
    },
  );
  // Each entry joins all labels found, so showing both would read "On file,Not verified" and
  // showing neither would be an empty string.
  expect(banks).toEqual(['On file', 'On file', 'Not verified', 'Not verified', 'Not verified']);
});

test('nobody reads that an owner is here because their offer goes on without them', () => {
  // Both offers claim online_or_auto and differ only in payment_method. The text is matched whole,
  // so "Vietnam" isn't found in "Vietnam · Active".
  const facts = { offer_type: 'sell', country_name: 'Vietnam', online_or_auto: true } as const;
  const { unmount } = renderApp(<OfferPartner offer={offer({ ...facts, payment_method: 'local_bank' })} />);
  expect(screen.getByText('Vietnam · Active')).toBeOnTheScreen();
  unmount();
  renderApp(<OfferPartner offer={offer({ ...facts, payment_method: 'p2p_banking' })} />);
  expect(screen.getByText('Vietnam')).toBeOnTheScreen();
});
