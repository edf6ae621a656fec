/*
 * Checks both pages to which a bank sends people back, through what the user would notice: toasts
 * and moves to other pages, in order. comeBack prepares the storage, renders a page under a
 * made-up address and returns that record, and the tests compare it whole, so an extra toast or
 * move fails them too. Requests to the bank's side are checked on the fake server.
 */
import { act } from '@testing-library/react-native';
import { createElement } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import type { Location } from '@/core/location/records';
import { getAsyncStorageItem, removeAsyncStorageItem, saveItem } from '@/core/storage';
import { setToaster } from '@/core/toast';
import { useLocationQuery } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { depositMethodFeatures } from '../../deposit-method/feature';
import { StitchLBARedirect } from './StitchLBARedirect';
import { StitchPARedirect } from './StitchPARedirect';

const CURRENCY = 'link_stitch_account_temp_currency';
const AMOUNT = 'link_stitch_account_temp_amount';
const DEPOSIT = 'stitch_fiat_deposit_details_id';

/** A bank sends somebody back with these words in the address. The device remembers what they left for. */
async function comeBack(Page: typeof StitchPARedirect, query: object, remembered: object = {}) {
  // Storage outlives a single test, so the three keys are emptied before the remembered ones are
  // written.
  await Promise.all([CURRENCY, AMOUNT, DEPOSIT].map(removeAsyncStorageItem));
  for (const [key, value] of Object.entries(remembered)) await saveItem(key, value);
  // Toasts enter as "type: text" and moves as [type, payload], in one list, so that their order
  // can be compared as well.
  const heard: unknown[] = [];
  setToaster({ show: (text, { type }) => void heard.push(`${type}: ${text}`), hide() {} });
  // The pages read the query in an effect that runs once. Mounted before the location is set, they
  // would see an empty query and act on that.
  const WhenHere = () => Object.keys(useLocationQuery()).length > 0 && createElement(Page);
  const { store } = renderApp(<WhenHere />, ...depositMethodFeatures, {
    slices: [locationSlice],
    routines: {
      // Listens for the navigation action and notes its target; no other page has to exist for
      // this.
      *noteMoves() {
        yield* takeEvery(stateGo, ({ payload: { type, payload } }) => void heard.push([type, payload]));
      },
    },
  });
  const place = { type: '', payload: {}, query, search: '', pathname: '/' };
  act(() => void store.dispatch(locationChanged(place as unknown as Location)));
  // Gives the storage reads and the sagas 30 ms of real time to finish. Whatever comes later is
  // missing from the returned list.
  await act(() => new Promise(resolve => setTimeout(resolve, 30)));
  return heard;
}

/**
 * What the device holds when the user left from a deposit of 500 in zar.
 */
const left = { [CURRENCY]: 'zar', [AMOUNT]: 500 };
const notLinked = "danger: We couldn't link your bank account. Please try again.";

// The code contains "/" and "+" to show that it reaches the next page unchanged.
test('an account that was linked leads back to the deposit, with what the bank said', async () => {
  expect(await comeBack(StitchLBARedirect, { code: 'C/1+', state: 'S' }, left)).toEqual([
    [
      'root.fiatDepositCreationLinkStitchRedirect',
      { currency: 'zar', amount: 500, code: 'C/1+', state: 'S', redirect: true },
    ],
  ]);
});

// The state without a code counts as a refusal. The warning comes first, then the move, and the
// cancelling request carries the state alone.
test('who said no at their bank is back at their deposit, hears of no failure, and the bank is told', async () => {
  server.answers('/api/v1/stitch_linked_bank_accounts/cancel_activation', true, { method: 'PUT' });
  expect(await comeBack(StitchLBARedirect, { state: 'S' }, left)).toEqual([
    "warning: This bank account hasn't been linked. You can do it whenever you like.",
    ['root.fiatDepositCreationWithAmount', { currency: 'zar', amount: 500, redirect: true }],
  ]);
  expect(server.requests).toMatchObject([{ method: 'PUT', body: { state: 'S' } }]);
});

// With nothing remembered, even an address that says "complete" earns no success toast. The
// linking page reports a failure, the payment page moves on silently.
test('a browser that knows of no deposit leads to the wallets, and sends nothing', async () => {
  const wallets = ['root.dashboard.wallets', { redirect: true }];
  expect(await comeBack(StitchLBARedirect, { code: 'C', state: 'S' })).toEqual([notLinked, wallets]);
  expect(await comeBack(StitchPARedirect, { status: 'complete' })).toEqual([wallets]);
  expect(server.requests).toEqual([]);
});

// Both outcomes open deposit 7; only the toast before it differs.
test.each([
  ['complete', 'success: Your bank has approved the payment.'],
  ['failed', expect.stringMatching(/^danger: Your bank hasn't reported an approved payment/)],
])('a payment that comes back "%s" opens its deposit', async (status, notice) => {
  expect(await comeBack(StitchPARedirect, { status }, { [DEPOSIT]: 7 })).toEqual([
    notice,
    ['root.fiatDepositDetailsStitchPARedirect', { id: 7, redirect: true }],
  ]);
  // Who left for their bank once is not awaited for ever: any other address like this one is made up.
  expect(await getAsyncStorageItem(DEPOSIT)).toBeUndefined();
});
