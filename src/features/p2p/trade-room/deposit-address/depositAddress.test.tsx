/*
 * Checks what a seller is told to send, and by which network, against a fake server. The first
 * tests render the address panel alone through a helper; the later ones put it inside TradeNow, so
 * that the amount at the top and the amount to copy are seen together. Those differ in what the
 * wallet holds, what other trades wait for and what is already on its way. Configuration and
 * answers are set before each render.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { accountsFeature } from '@/core/accounts';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { coinDepositFeature } from '@/features/wallet/dashboard/histories/coin-deposits/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, openWalletMarket } from '@/testing/wallet';
import { trade } from '../example';
import { tradeFeature } from '../feature';
import { TradeNow } from '../now/TradeNow';
import type { TradeWithRole } from '../records';
import { TradeDepositAdressContainer } from '.';

/**
 * One address that fits more than one of the networks below, which is what makes its network
 * doubtful.
 */
const ofEthereum = '0x52908400098527886E0F7030069857D2E4169EE7';
const names = {
  ethereum: { chain_name: 'Ethereum' },
  bsc: { chain_name: 'BNB Smart Chain' },
  tron: { chain_name: 'Tron' },
};

/**
 * Renders the panel for an awaiting trade of the given coin; facts add the address and layer, sent
 * the deposits the server knows of. The configuration comes before the render because the panel
 * reads it as a plain object, and a later change would not render it again. It suits only trades
 * with something left to send, as it waits for the address section.
 */
async function deposit(coin_currency: string, facts: Partial<TradeWithRole>, min_deposits = {}, sent: object[] = []) {
  openWalletMarket({ layer_to_names: names });
  COIN_CURRENCY_CONFIG.min_deposits = min_deposits;
  server.answers('/api/v1/coin_deposits', { coin_deposits: sent, meta: {} });
  const one = trade({ status: 'awaiting', coin_currency }, { role: 'seller', ...facts });
  renderApp(<TradeDepositAdressContainer tradeWithRole={one} />, coinDepositFeature);
  await screen.findByTestId('coin-address-section');
}

test('the servers name the network of an address that fits several, and no other can be chosen', async () => {
  await deposit('usdt', { coin_deposit_address: ofEthereum, coin_deposit_layer: 'bsc' });
  expect(screen.getAllByText(/^Only send USDT on the BNB Smart Chain network/)).not.toHaveLength(0);
  fireEvent.press(screen.getByRole('button', { name: 'Network: BNB Smart Chain' }));
  // Ethereum is listed because the coin has that layer, but the trade's address is on the other
  // one.
  expect(screen.getByRole('radio', { name: 'Ethereum' })).toBeDisabled();
  expect(screen.getByRole('radio', { name: 'BNB Smart Chain' })).toBeEnabled();
  expect(screen.queryByText(/^Your USDT address/)).toBeNull(); // it is the trade's
});

// Neither row passes a layer, so networkOf has to answer by itself. The USDT address fits several
// networks and gives the warning to wait; BTC has only one that it can be.
test.each([
  ['usdt', ofEthereum, /^Don't send anything yet/],
  ['btc', 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq', /^Only send BTC on the Bitcoin network/],
])('without a name from the servers, the network of %s is never guessed', async (coin, coin_deposit_address, words) => {
  await deposit(coin, { coin_deposit_address });
  expect(screen.getByText(words)).toBeOnTheScreen();
});

test('nobody is told to send less than arrives', async () => {
  // The least deposit is set to 0.002, and both the amount to copy and the notice have to show it.
  await deposit('btc', { coin_deposit_address: 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq' }, { btc: '0.002' });
  expect(within(screen.getByTestId('deposit-amount')).getByText('0.002')).toBeOnTheScreen();
  expect(screen.getByText(/^Deposit at least 0.002 BTC/)).toBeOnTheScreen();
});

test('who has sent the coin and comes back before it is confirmed, reads that it is on its way', async () => {
  const coin_address = 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq';
  const sent = { id: 1, coin_currency: 'btc', coin_amount: '0.02', coin_address, created_at_timestamp: 1 };
  // The deposit goes to the trade's own address and is still being verified, so it must show
  // although no wallet holds it yet.
  await deposit('btc', { coin_deposit_address: coin_address }, {}, [{ ...sent, status: 'verifying' }]);
  expect(await screen.findByText(/^0\.02 BTC is on its way/)).toBeOnTheScreen();
});

/**
 * Needs 0.02 BTC, with or without the fee; the amounts in both tables below are counted from this.
 */
const selling = trade(
  { status: 'awaiting', seller_sending_coin_amount: '0.02', seller_sending_coin_amount_with_deposit_fee: '0.02' },
  { role: 'seller', coin_deposit_address: 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq' },
);

/**
 * A second trade of the same seller and coin, with its own ref, that lays claim to a part of the
 * wallet.
 */
const another = (needed: string) =>
  trade({ ref: 'T2', status: 'awaiting', seller_sending_coin_amount: needed }, { role: 'seller' });

// Of 0.02 needed, a wallet with 0.018 lacks 0.002. If another trade wants 0.03, nothing is left
// over and all 0.02 must be sent; if it wants 0.01, 0.008 is left and 0.012 is missing. A gap of
// 0.00001 is raised to the least deposit, 0.0005. An unknown balance counts as nothing, and a full
// one asks for no coins.
test.each([
  ['is not known', undefined, '0.02'],
  ['has a part of it', '0.018', '0.002'],
  ['has a part that another trade waits for', '0.018', '0.02', another('0.03')],
  ['has a part that another trade leaves', '0.018', '0.012', another('0.01')],
  ['lacks less than arrives', '0.01999', '0.0005'],
  ['has all of it by now', '0.02', undefined],
])('a seller whose wallet %s sends what is missing', async (_, held, amount, ...others: TradeWithRole[]) => {
  server.answers('/api/v2/trades', { trades: [selling, ...others] });
  openWalletMarket();
  COIN_CURRENCY_CONFIG.min_deposits = { btc: '0.0005' };
  server.answers('/api/v1/coin_deposits', { coin_deposits: [], meta: {} });
  // A refused request stands for the unknown balance: the seller must still learn an amount, the
  // full one.
  if (held) server.answers('/api/v1/coin_accounts/me', coinAccount('btc', held));
  else server.refuses('/api/v1/coin_accounts/me', 'Try again later.');
  const { store } = renderApp(
    <TradeNow tradeWithRole={selling}>
      <TradeDepositAdressContainer tradeWithRole={selling} />
    </TradeNow>,
    sessionFeature,
    accountsFeature,
    coinDepositFeature,
    tradeFeature,
  );
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // Lets the answers arrive in real time, since the first render knows neither the balance nor the
  // other trades.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  // TradeNow and the panel both depend on the balance, yet it may be asked for only once, also
  // when the request is refused.
  expect(server.requests.filter(({ path }) => path.startsWith('/api/v1/coin_accounts/me'))).toHaveLength(1);
  if (amount) {
    // The headline may fill up with zeros, such as 0.0020 for 0.002, while the amount to copy must
    // match exactly.
    expect(screen.getByTestId('trade-amount')).toHaveTextContent(new RegExp(`^${amount}0* BTC$`));
    expect(within(screen.getByTestId('deposit-amount')).getByText(amount)).toBeOnTheScreen();
    return;
  }
  expect(screen.getByText(/so don't send anything/)).toBeOnTheScreen();
  // With nothing to send, the address has to go as well as the amounts, or somebody might still
  // send coins to it.
  for (const id of ['trade-amount', 'deposit-amount', 'coin-address-section'])
    expect(screen.queryByTestId(id)).toBeNull();
});

// Of 0.02 needed, 0.015 on its way leaves 0.005 to send, and 0.02 leaves nothing.
test.each([
  ['all of it', '0.02', undefined],
  ['a part of it', '0.015', '0.005'],
])(
  'a seller who has sent %s is not asked for it again before the network has confirmed it',
  async (_, sent, amount) => {
    openWalletMarket();
    const coin_address = selling.coin_deposit_address;
    const coming = { id: 1, coin_currency: 'btc', coin_amount: sent, coin_address, created_at_timestamp: 1 };
    server.answers('/api/v1/coin_deposits', { coin_deposits: [{ ...coming, status: 'pending' }], meta: {} });
    // The wallet is known to be empty, so whatever lowers the amount can come only from the
    // pending deposit.
    server.answers('/api/v1/coin_accounts/me', coinAccount('btc', '0'));
    renderApp(
      <TradeNow tradeWithRole={selling}>
        <TradeDepositAdressContainer tradeWithRole={selling} />
      </TradeNow>,
      accountsFeature,
      coinDepositFeature,
    );
    expect(await screen.findByText(/BTC is on its way/)).toBeOnTheScreen();
    // When all of it is on its way, neither the call to deposit nor the line about the amount may
    // remain.
    if (amount) expect(within(screen.getByTestId('deposit-amount')).getByText(amount)).toBeOnTheScreen();
    else for (const words of [/^Deposit the BTC/, /^Send this amount/]) expect(screen.queryByText(words)).toBeNull();
  },
);
