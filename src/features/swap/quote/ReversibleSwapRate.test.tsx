import { fireEvent, screen } from '@testing-library/react-native';
import { COIN_CURRENCY_CONFIG, setEnvConfig } from '@/core/env/globals';
import { renderApp } from '@/testing/renderApp';
import { openSwapMarket } from '@/testing/swapMarket';
import { ReversibleSwapRate } from './ReversibleSwapRate';
import { swapRateSlice } from './swapRateSlice';

// Digits are cut, not rounded: 64,215.487 is shown as 64,215.48, and 1 / 19.4018 = 0.0515416095 as
// 0.05154160. The second row swaps from the counter coin, so its rate is inverted before the
// press, not after it.
test.each([
  ['btc', 'usdt', 64_215.487, '1 BTC = 64,215.48 USDT', '1 USDT = 0.00001557 BTC'],
  ['usdt', 'kovra', 19.4018, '1 KOVRA = 0.05154160 USDT', '1 USDT = 19.401 KOVRA'],
])(
  'the price of %s in %s is told from both sides with all digits that count',
  (source, destination, rate, one, other) => {
    openSwapMarket();
    const { coefficient, ...config } = COIN_CURRENCY_CONFIG;
    setEnvConfig({ coinCurrencyConfig: { ...config, coefficient: { ...coefficient, kovra: 0.05 } } });
    renderApp(<ReversibleSwapRate sourceCoin={source} destinationCoin={destination} swapRate={rate} />, {
      slices: [swapRateSlice],
    });
    // Also checks the first text, since `getByText` throws when it is not there.
    fireEvent.press(screen.getByText(one));
    expect(screen.getByText(other)).toBeOnTheScreen();
  },
);
