/*
 * Covers the two halves of going on with a purchase: when the sheet lets an order be confirmed,
 * and which amount the question names. The sheet is rendered alone with plain props, the question
 * with the store that opens it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { trade } from '../example';
import { tradeFeature } from '../feature';
import { ConfirmTradeComplete } from './ConfirmTradeComplete';
import { ContinuePurchase } from './ContinuePurchase';

const none = () => {};

// The limit is a price impact of 0.1. At 0.09 the button stays enabled even while submitting; at
// 0.1 it needs acceptBadPrice and no order under way.
test.each([
  [{ priceImpact: 0.09, submitting: true }, true],
  [{ priceImpact: 0.1 }, false],
  [{ priceImpact: 0.1, acceptBadPrice: true }, true],
  [{ priceImpact: 0.1, acceptBadPrice: true, submitting: true }, false],
])('an order of %j can be confirmed: %s, but never twice', (facts, isEnabled) => {
  const onConfirm = jest.fn();
  renderApp(
    <ConfirmTradeComplete
      {...facts}
      isOpened
      confirmationMessage=""
      handleClose={none}
      handleCancel={none}
      onConfirm={onConfirm}
    />,
    sessionFeature,
  );
  const yes = screen.getByTestId('dialog-confirm');
  if (isEnabled) expect(yes).toBeEnabled();
  else expect(yes).toBeDisabled();
  fireEvent.press(yes);
  // The first row is why the presses are counted: its button is enabled, yet submitting makes the
  // press do nothing, so 0 calls are expected. Only the third row gives 1.
  expect(onConfirm).toHaveBeenCalledTimes(isEnabled && !('submitting' in facts) ? 1 : 0);
});

test('whoever deposited money to buy a coin reads how much of it is in their wallet', async () => {
  setEnvConfig({ serverEnv: { currencies: ['VND'], fiat_tokens: ['vndk'] } });
  // The two amounts differ on purpose: 1,002,000 was paid and 1,000,000 arrived, and the question
  // must name the second. Status, flag and source coin are all needed for it to open.
  const deposit = trade({
    ...{ status: 'released', coin_currency: 'vndk', fiat_amount: '1002000', buyer_receiving_coin_amount: '1000000' },
    source_data: { coin_currency: 'btc' },
    should_continue_to_buy_after_release_fiat_token: true,
  });
  renderApp(<ContinuePurchase tradeWithRole={deposit} />, sessionFeature, tradeFeature);
  expect(await screen.findByText(/^Your 1,000,000\b.* VND is in your wallet/)).toBeOnTheScreen();
});
