/*
 * Checks which networks the selector offers for a withdrawal and when it calls back without a
 * press. The helper closes bsc for usdt and returns the callback's mock.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { openWalletMarket } from '@/testing/wallet';
import { SwitchCoinLayerView } from '.';

const ofTron = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';

function open(props: Partial<Parameters<typeof SwitchCoinLayerView>[0]>) {
  openWalletMarket({ coin_restrictions: { withdrawal: { bsc: ['usdt'] } } });
  const switchLayer = jest.fn();
  renderApp(<SwitchCoinLayerView coinCurrency="usdt" operation="withdrawal" switchLayer={switchLayer} {...props} />);
  return switchLayer;
}

test('an address leaves only the networks open that it can be on, and takes no choice back', () => {
  const switchLayer = open({ coinAddress: ofTron, selectedCoinLayer: 'ethereum' });
  expect(screen.getByText('ETHEREUM')).toBeDisabled();
  fireEvent.press(screen.getByText('TRON'));
  // The press is the sole call: a null before it would mean that the address had cleared the
  // ethereum choice.
  expect(switchLayer.mock.calls).toEqual([['tron']]);
});

test('a network that the exchange has closed cannot stay chosen', () => {
  // The null comes from an effect on mount, with nothing pressed.
  expect(open({ selectedCoinLayer: 'bsc' })).toHaveBeenCalledWith(null);
  expect(screen.getByText('BSC')).toBeDisabled();
});
