/*
 * Opens the explanation by its icon, reads its figures and closes it again.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { openWalletMarket } from '@/testing/wallet';
import { LiquidityRiskExplanation } from '.';

test('the explanation names the fall and the price at which a lent investment is closed', () => {
  // The loan of 500 times 1.6 is 800, or 400 for each of the two coins. Own part and loan together
  // are 1,000, so that is a fall of 20%.
  openWalletMarket({ margin_liquidation_ratio: { '2x': 1.6 } });
  renderApp(<LiquidityRiskExplanation marginLeverage={2} baseAmount="2" baseCoin="eth" zorvCloseCounterAmount="500" />);
  fireEvent.press(screen.getByTestId('liquidity-risk-info-icon'));
  expect(screen.getByTestId('modal-dialog-body')).toHaveTextContent(
    /1 ETH costs only about 400\.0+ USDT, about 20% less/,
  );
  expect(screen.queryByTestId('dialog-cancel')).toBeNull();
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(screen.queryByTestId('modal-dialog-body')).toBeNull();
});
