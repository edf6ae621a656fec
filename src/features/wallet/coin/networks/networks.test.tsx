/*
 * Checks the network choice through `NetworkField`, from the press that opens the list to the
 * callback that reports the choice, and the sums for deposits directly. `open` sets up the market,
 * the fees and the least deposits, draws the field and opens its list, so each test begins with
 * the options on their way.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { renderApp } from '@/testing/renderApp';
import { openWalletMarket } from '@/testing/wallet';
import { amountToDeposit, getCoinMinDepositFromLayer, NetworkField } from '.';

const ofEthereum = '0x52908400098527886E0F7030069857D2E4169EE7';

function open(props: Partial<Parameters<typeof NetworkField>[0]>) {
  openWalletMarket({
    layer_to_names: { tron: { chain_name: 'Tron', layer_name: 'TRC20' }, ethereum: { chain_name: 'Ethereum' } },
    coin_restrictions: { withdrawal: { bsc: ['usdt'] } },
    withdraw_fees: { usdt_tron: '1', usdt_ethereum: '3.5' },
  });
  COIN_CURRENCY_CONFIG.min_deposits = { usdt_tron: '1', btc: '0.0002' };
  const switchNetwork = jest.fn();
  const own = { label: 'Network', coinCurrency: 'usdt', switchNetwork };
  // `props` is spread last, so a test can replace the operation or any other default.
  renderApp(<NetworkField {...own} operation="withdrawal" currentNetwork="tron" {...props} />);
  fireEvent.press(screen.getByRole('combobox', { name: 'Network' }));
  return switchNetwork;
}

const option = (name: string) => screen.getByRole('option', { name });

test('each network says what it costs, or why it cannot be chosen; a choice closes the list', async () => {
  const switchNetwork = open({ coinAddress: ofEthereum });
  await screen.findByTestId('network-picker');
  // The address has the form of an Ethereum one, which closes Tron; BSC is closed by
  // `coin_restrictions` instead, hence the two different reasons.
  expect(option('Tron (TRC20)')).toBeDisabled();
  expect(option('Tron (TRC20)')).toHaveTextContent(/isn't on this network/);
  expect(option('BSC')).toBeDisabled();
  expect(option('BSC')).toHaveTextContent(/Not available/);
  expect(option('Ethereum')).toHaveTextContent(/3\.5 USDT/);
  fireEvent.press(option('Ethereum'));
  expect(switchNetwork.mock.calls).toEqual([['ethereum']]);
  await waitFor(() => expect(screen.queryByRole('option')).not.toBeOnTheScreen());
});

test('who deposits reads the least that counts, and what becomes of coins on another network', async () => {
  open({ operation: 'deposit' });
  expect(await screen.findByText(/Coins sent on any other network will be lost/)).toBeOnTheScreen();
  expect(option('Tron (TRC20)')).toHaveTextContent(/At least 1 USDT/);
  expect(getCoinMinDepositFromLayer('usdt', 'bsc')).toBeNaN();
  // No networks are configured for btc, so the layer is ignored and the plain key `btc` is read.
  expect(getCoinMinDepositFromLayer('btc', 'tron')).toBe(0.0002);
  // For usdt without a network no minimum is found, which leaves 0.3, but Tron asks for 1, and the
  // largest wins: 1. For btc 0.5 is already above 0.0002 and stays.
  expect([amountToDeposit('0.3', 'usdt'), amountToDeposit('0.5', 'btc')]).toEqual([1, 0.5]);
});
