/*
 * Renders the page of frozen balances against a scripted server and reads what a user would see.
 * Each test first says what the server answers, then calls visit, which renders the page with its
 * features and signs a user in, and only then looks for texts. The answers set in beforeEach stand
 * for a country without campaigns, so a test that needs one overrides them before its visit.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { referralProgramFeature } from '../referral-program/feature';
import { firstTradeBonusFeature } from '../reward-guides/first-trade-bonus/feature';
import { FrozenBalancesPage } from './FrozenBalancesPage';
import { frozenBalancesFeature } from './feature';
import type { FrozenBalances } from './records';

const PATH = '/api/v1/my_frozen_balances';
const CAMPAIGN = '/api/v1/referrals/active_campaign_as_default_referral_program';
const BONUS = '/api/v1/first_trade_bonus_campaigns/active_campaign';

const campaign = {
  id: 4,
  coin_currency: 'usdt',
  trade_volume_target1_amount: '5',
  trade_volume_target1_amount_for_referrer: '0.1',
  trade_volume_target1_required_trade_volume_in_usdt: '200',
  kyc_level: 'document_verified',
  applicable_for_on_off_ramp_only: true,
  unsupported_pairs: 'btc/usdt,eth/vndk',
};
/**
 * Halfway there: 100 of the 200 USDT are traded, and the status is still pending.
 */
const operation = {
  status: 'pending',
  trade_volume_in_usdt: '100',
  trade_volume_target1_required_trade_volume_in_usdt: '200',
};

/**
 * Without a record the path keeps whatever the test arranged for it, which is how the refusal
 * below reaches the page.
 */
async function visit(coinCurrency: string, record?: FrozenBalances) {
  if (record) server.answers(PATH, record);
  // The page gets nothing of its match but the coin, hence the cast.
  const match = { params: { coinCurrency } } as Parameters<typeof FrozenBalancesPage>[0]['match'];
  const { store } = renderApp(
    <FrozenBalancesPage match={match} />,
    sessionFeature,
    referralProgramFeature,
    frozenBalancesFeature,
    firstTradeBonusFeature,
  );
  // The user arrives after the first render, and act lets the updates that follow settle before a
  // test reads the screen.
  await act(
    async () => void store.dispatch(setCurrentUser({ id: 3, username: 'chidi', country_code: 'ng', level: 2 })),
  );
}
beforeEach(() => {
  openWalletMarket({ country_currencies: { ng: 'NGN' }, country_code_to_fiat_token: { ng: 'ngnk' } });
  // Null means that no campaign runs, so neither rewards nor a bonus mix with the locked amounts
  // under test.
  server.answers(CAMPAIGN, null);
  server.answers(BONUS, null);
  server.answers('/api/v1/referrals/summary', {});
});

test('each amount is shown exactly, with what it waits for', async () => {
  // Nine decimals have to survive: a rounding to eight would show 0.00012346 and fail.
  await visit('btc', { coin_balances: { held: [{ reason: 'trade', amount: '0.000123456' }] } });
  expect(await screen.findByText('0.000123456 BTC')).toBeOnTheScreen();
  expect(screen.getByText(/In a trade/)).toBeOnTheScreen();
});

test('a reason that this app does not know yet is still told', async () => {
  // The reason is none of those that HeldFor lists, yet its open string type lets it through, and
  // the page needs a general sentence for it.
  await visit('btc', { coin_balances: { held: [{ reason: 'moon_race', amount: '1' }] } });
  expect(await screen.findByText(/still under way/)).toBeOnTheScreen();
});

test('money reads as money', async () => {
  // The deposit of 0 must not get a row of its own, so just one frozen balance is counted below,
  // the withdrawal of 50,000.
  const fiat_frozen_balances = { pending_withdrawal_amount: 50_000, locked_fiat_deposit_amount: 0 };
  await visit('vndk', { fiat_frozen_balances, fiat_currency: 'VND' });
  expect(await screen.findByText(/^50,000 VND$/)).toBeOnTheScreen();
  expect(screen.getAllByTestId('frozen-balance')).toHaveLength(1);
});

// The same 50 coins read differently by coin and by number of friends. With 0 friends the amount
// is not shown as locked at all, although the server names it.
test.each([
  ['kovra', 2, 'Your friends have to verify their identity first.'],
  ['usdt', 1, 'Yours as soon as your friends have verified their identity'],
  ['usdt', 0, 'Nothing is locked.'],
])('a gift in %s for %i friends without documents', async (coin, referred_count, text) => {
  await visit(coin, { giveAwayOperations: { amount: '50', referred_count } });
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

// A failed request must not look like an empty record: the server's own message is shown, and only
// the {} that comes after the second try reads as nothing locked.
test('without a connection nobody reads that nothing is locked', async () => {
  server.refuses(PATH, 'Closed for an hour.');
  await visit('btc');
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  // The new answer has to be in place before the button is pressed, since the press sends the
  // request.
  server.answers(PATH, {});
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Nothing is locked.')).toBeOnTheScreen();
});

test('whoever has invited friends and was invited reads the way to each reward apart', async () => {
  server.answers(CAMPAIGN, campaign);
  server.answers('/api/v1/referral_by_stage_campaigns/4/summary', {
    number_of_pending_referees: 3,
    current_user_as_referee_operation: operation,
  });
  // Three rewards wait, but the page is opened for usdt: 0.3 and 5 are looked for, while the 7 in
  // btc belongs to another coin's page.
  server.answers('/api/v1/referrals/summary', {
    waiting_rewards: [
      { role: 'referrer', coin_currency: 'usdt', amount: '0.3' },
      { role: 'referee', coin_currency: 'usdt', amount: '5' },
      { role: 'referee', coin_currency: 'btc', amount: '7' },
    ],
  });
  await visit('usdt', {});
  expect(await screen.findByText('0.3 USDT')).toBeOnTheScreen();
  expect(screen.getByText('5 USDT')).toBeOnTheScreen();

  // The two links are told apart by their order alone, the referrer's before the referee's, as in
  // the list of rewards above.
  const [asReferrer, asReferee] = screen.getAllByText('Learn more');
  fireEvent.press(asReferrer as never);
  expect(await screen.findByText("Friends you're waiting for: 03")).toBeOnTheScreen();
  // The steps of the referee must not appear in the referrer's guide; the last line of this test
  // checks the reverse.
  expect(screen.queryByText('Buy or sell coins for money')).toBeNull();

  // The first guide is closed before the second opens, so that the texts found next can come from
  // the second alone.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  fireEvent.press(asReferee as never);
  expect(await screen.findByText('Buy or sell coins for money')).toBeOnTheScreen();
  // By the names of their wallet and of the swap form.
  expect(screen.getByText(/between coins and NGN\./)).toBeOnTheScreen();
  // The campaign names the pair as eth/vndk, but the reader sees the money's own name, VND.
  expect(screen.getByText(/BTC-USDT, ETH-VND\./)).toBeOnTheScreen();
  expect(screen.queryByText("Friends you're waiting for: 03")).toBeNull();
});

test('a bonus for a first trade names the most that it can be, and the way to it', async () => {
  // The bonus is in the coin of the page; in another coin useWaitingRewards would leave it out.
  server.answers(BONUS, { max_bonus_amount: '5', coin_currency: 'usdt' });
  await visit('usdt', {});
  expect(await screen.findByText('Up to 5 USDT')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Learn more'));
  expect(await screen.findByText('Make your first trade')).toBeOnTheScreen();
});
