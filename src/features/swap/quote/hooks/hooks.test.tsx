/*
 * Renders the page-level quote, rate and fee hooks together and checks when their figures appear
 * and change. The fee takes its route from the quote, so it follows once that is there. Time moves
 * only by hand, which lets the test stop one millisecond before the quote.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { openSwapMarket, setPoolPrice } from '@/testing/swapMarket';
import { useCalculatedAmmFiatToCoinRate, useCalculatedDestinationDataAmm, useCalculateSwapFee } from '.';

beforeEach(() => {
  jest.useFakeTimers();
  openSwapMarket();
});
afterEach(() => jest.useRealTimers());

/**
 * Kept outside the component so that each render passes the same function.
 */
const setIsCalculated = jest.fn();
function Quote({ sourceAmount }: { sourceAmount: string }) {
  const pair = { sourceCoin: 'btc', destinationCoin: 'usdt' };
  const quote = useCalculatedDestinationDataAmm({ ...pair, sourceAmount, setIsCalculated });
  const rate = useCalculatedAmmFiatToCoinRate({ fiatCurrency: 'USDT', coinCurrency: 'BTC' });
  const fee = useCalculateSwapFee({
    ...{ ...pair, sourceAmount, isUserSwappingAmm: true },
    estimatedSwapRoute: quote ? quote.swapRoute : null,
  });
  // The rate is BTC per USDT, so it is turned round for reading; a rate of 0 is printed as it is
  // instead of being divided by.
  return (
    <Text>{`${quote && Math.round(Number(quote.destinationAmountAmm))} for ${fee}, ${rate && Math.round(1 / rate)}`}</Text>
  );
}

test('a page’s quote is there after 200 ms, with its fee, and follows the pools', () => {
  renderApp(<Quote sourceAmount="0.1" />, sessionFeature);
  expect(screen.getByText('0 for 0, 0')).toBeOnTheScreen();
  act(() => void jest.advanceTimersByTime(199));
  expect(setIsCalculated).not.toHaveBeenCalled();
  act(() => void jest.advanceTimersByTime(1));
  expect(setIsCalculated).toHaveBeenCalledWith(true);
  expect(screen.getByText('4985 for 0.0003, 50150')).toBeOnTheScreen();

  // 0.0997 × 60,000 is 5982, and 60,000 / 0.997 rounds to 60181. The fee is counted in BTC and
  // stays.
  setPoolPrice(60_000);
  act(() => void jest.advanceTimersByTime(200));
  expect(screen.getByText('5982 for 0.0003, 60181')).toBeOnTheScreen();
});
