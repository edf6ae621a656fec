/*
 * Runs the withdrawal feature in a real store against a fake server and checks what the user would
 * notice. A helper builds the store and gathers toasts and page moves in one list, so a test can
 * tell at once what happened, in which order, and that nothing else did. Most tests set the
 * server's answer first, dispatch an action, wait for the loading flags to drop, then compare that
 * list, the state and the requests. The later ones cover the gift card's life, saved addresses and
 * the name behind an address.
 */
import { waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { takeCachedFlashMessages } from '@/core/flash/cache';
import { stateGo } from '@/core/location/actions';
import { assignStore, createAppStore } from '@/core/store';
import { setToaster } from '@/core/toast';
import { actionIsOver, getActionSuccess, submitActionSuccess } from '@/features/account/action-confirmation/actions';
import { server } from '@/testing/server';
import {
  cancelCoinWithdrawal,
  loadCoinAccountName,
  requestCoinGift,
  setCoinGiftNotSeenLuckyGift,
  submitSavedAddress,
  submitWithdrawal,
} from '../actions';
import { withdrawalCreateFeature } from '../feature';
import type { CoinWithdrawalRequest } from '../records';
import { withdrawalCreate } from '../slice';

const PATH = '/api/v1/coin_withdrawals';
const withdrawal: CoinWithdrawalRequest = {
  withdrawal_type: 'withdraw_to_wallet',
  coin_currency: 'usdt',
  coin_layer: 'tron',
  coin_address: 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8',
  coin_amount: '0.1',
  withdrawal_fee: 1,
};
const toConfirmation = (id: number) => ({ type: 'root.actionConfirmationConfirm', payload: { id } });

/**
 * Opens a fresh store for one test. `seen` holds toast texts as strings and page moves as objects,
 * in the order they came.
 */
function open() {
  const seen: unknown[] = [];
  setToaster({ show: text => void seen.push(text), hide: () => {} });
  // Joins the store as a second feature, so moves are recorded without any navigation being
  // mounted.
  const watchMoves = function* () {
    yield* takeEvery(stateGo, ({ payload }) => void seen.push(payload));
  };
  const { appStore: store } = createAppStore({
    features: [withdrawalCreateFeature, { routines: { watchMoves } }],
    report: () => {},
  });
  assignStore(store);
  const state = () => withdrawalCreate.select(store.getState());
  // Looks again after 10 ms for as long as a flag is up. It relies on the dispatch having raised
  // `loading` already: with both flags down it returns at once.
  const settled = async () => {
    while (state().loading || state().coinAccountName.loading) await new Promise(resolve => setTimeout(resolve, 10));
  };
  return { store, seen, state, settled };
}
/**
 * Leaves out the questions about an outcome, so what remains counts as attempts to send.
 */
const sent = () => server.requests.filter(({ path }) => !path.endsWith('/outcome'));

test('however often it is pressed, coins are sent once; the form is emptied and the confirmation opens', async () => {
  // The delay keeps the first post unanswered while the second press is dispatched.
  server.answers(PATH, { id: 42 }, { method: 'POST', delay: 20 });
  const { store, seen, state, settled } = open();
  const resetForm = jest.fn();
  store.dispatch(submitWithdrawal({ ...withdrawal, resetForm }));
  store.dispatch(submitWithdrawal({ ...withdrawal, resetForm }));
  await settled();
  // A single body shows that the second press posted nothing. It carries a `request_key` that the
  // form never gave, and no `resetForm`.
  expect(sent().map(({ body }) => body)).toEqual([{ coin_withdrawal: withdrawal, request_key: expect.any(String) }]);
  expect(resetForm).toHaveBeenCalledTimes(1);
  expect(seen).toEqual([toConfirmation(42)]);
  expect(state()).toMatchObject({ coinRedirectAfterConfirm: 'usdt', withdrawalTypeAfterConfirm: 'withdraw_to_wallet' });
});

test('a withdrawal whose answer got lost is asked after, and never sent again', async () => {
  server.answers(PATH, 'Bad gateway', { method: 'POST', status: 502 });
  const { store, seen, settled } = open();
  const ask = globalThis.fetch;
  // The full address of the outcome question isn't known beforehand. So its answer is registered
  // at the moment it is asked, with the host cut off, and the request then goes on to the `fetch`
  // kept in `ask`.
  globalThis.fetch = ((address: string, init: RequestInit) => {
    if (String(address).includes('/outcome'))
      server.answers(String(address).replace('https://exchange.test', ''), { answer: { id: 42 } }, { method: 'POST' });
    return ask(address, init);
  }) as typeof fetch;
  store.dispatch(submitWithdrawal(withdrawal));
  await settled();
  // The post itself ended in a 502, so the 42 can come from the outcome alone. From there the saga
  // goes on as if the post had answered.
  expect(seen).toEqual([toConfirmation(42)]);
  expect(sent()).toHaveLength(1);
});

test('a refused withdrawal says why and leaves the form as it was', async () => {
  server.refuses(PATH, 'Choose a network.', { method: 'POST' });
  const { store, seen, state, settled } = open();
  const resetForm = jest.fn();
  store.dispatch(submitWithdrawal({ ...withdrawal, resetForm }));
  await settled();
  // The toast is the sole entry, so no confirmation was opened either.
  expect(seen).toEqual(['Choose a network.']);
  expect(state().error).toBe('Choose a network.');
  expect(resetForm).not.toHaveBeenCalled();
});

test('a gift shows its card later and opens its confirmation now', async () => {
  const card = { lucky_words_title: 'Luck', lucky_words_content: '', gift_supply_name: '#luck', status: 'pending' };
  server.answers('/api/v1/coin_gifts', { lucky_gift: card, action_confirmation_id: 7 }, { method: 'POST' });
  const { store, seen, state, settled } = open();
  const gift = { withdrawal_type: 'lucky_money', coin_currency: 'btc', coin_amount: '1', withdrawal_fee: 0 } as const;
  store.dispatch(requestCoinGift({ ...gift, receiver_username: 'hoa' }));
  await settled();
  // The saga puts the success action before the card and the move. One more turn of the event loop
  // lets those two follow.
  await new Promise(resolve => setTimeout(resolve));
  expect(seen).toEqual([toConfirmation(7)]); // and nobody reads yet that it is sent
  expect(state().notSeenLuckyGift).toEqual(card);

  const confirmed = { id: 7, status: 'confirmed', actionable_type: 'CoinGift', actionable: {} } as const;
  // Either action turns the waiting card from `pending` to `confirmed`. The card is put back as
  // `pending` in each round, so the second can't pass on the result of the first.
  for (const heard of [submitActionSuccess, getActionSuccess]) {
    store.dispatch(setCoinGiftNotSeenLuckyGift(card));
    store.dispatch(heard(confirmed));
    expect(state().notSeenLuckyGift).toEqual({ ...card, status: 'confirmed' });
  }
  store.dispatch(actionIsOver()); // that of something else
  // The card is `confirmed` by now, so the end of an action leaves it alone. The last lines of the
  // next test show the opposite for a card that is still `pending`.
  expect(state().notSeenLuckyGift).not.toBeNull();
});

test('the card of a gift goes when the gift is cancelled, not when that is refused', async () => {
  const card = { lucky_words_title: 'Luck', lucky_words_content: '', gift_supply_name: '#luck', status: 'pending' };
  const { store, seen, state } = open();
  store.dispatch(setCoinGiftNotSeenLuckyGift(card));
  server.refuses('/api/v1/coin_gifts/7/cancel', 'It is sent.', { method: 'POST' });
  store.dispatch(cancelCoinWithdrawal({ id: 7, isGift: true }));
  // The toast marks the point where the refusal has been handled, so the card can be checked right
  // after it.
  await waitFor(() => expect(seen).toEqual(['It is sent.']));
  expect(state().notSeenLuckyGift).toEqual(card);

  // The same path now answers well, so the same dispatch takes the card away.
  server.answers('/api/v1/coin_gifts/7/cancel', {}, { method: 'POST' });
  store.dispatch(cancelCoinWithdrawal({ id: 7, isGift: true }));
  await waitFor(() => expect(state().notSeenLuckyGift).toBeNull());

  store.dispatch(setCoinGiftNotSeenLuckyGift(card));
  store.dispatch(actionIsOver()); // too many wrong codes, or too late
  expect(state().notSeenLuckyGift).toBeNull();
});

test.each([
  [{ wrong_authy: true }, "That code wasn't right, so the address isn't saved."],
  [{}, expect.stringContaining("This doesn't affect the coins you're sending.")],
  [{ success: true }, undefined],
])('an address counts as saved only when the exchange says so: %j', async (answer, text) => {
  server.answers('/api/v1/settings/saved_addresses', answer, { method: 'POST' });
  const { store } = open();
  store.dispatch(submitSavedAddress({ ...withdrawal, coin_address: 'T', address_name: 'Home', authy_code: '123456' }));
  // A fixed wait, because the row that succeeds leaves no message to wait for.
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(takeCachedFlashMessages()).toEqual(text ? [{ type: 'info', text }] : []);
});

test('whose an address is, is known only when the exchange found a name', async () => {
  const names = `${PATH}/account_name`;
  // This arrives as an ordinary answer with an `error` in it, not as a refusal, and still has to
  // end as an error without a name.
  server.answers(names, { error: 'Nobody there.' });
  const { store, state, settled } = open();
  store.dispatch(loadCoinAccountName({ address: 'U1', coinCurrency: 'pm' }));
  await settled();
  expect(state().coinAccountName).toEqual({ loading: false, error: 'Nobody there.' });
  server.answers(names, { name: 'HOA LE' });
  store.dispatch(loadCoinAccountName({ address: 'U2', coinCurrency: 'pm' }));
  await settled();
  // Nothing of the failed question about `U1` is left: its error is gone, and the address is that
  // of the new question.
  expect(state().coinAccountName).toEqual({ loading: false, address: 'U2', name: 'HOA LE' });
});
