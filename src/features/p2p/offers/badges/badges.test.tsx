/*
 * Pins the exact bounds of the trust and speed labels, and the server's own wallet name.
 */
import { screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { renderApp } from '@/testing/renderApp';
import { PaymentMethod, SpeedBadge, TrustBadge } from '.';

// Scores on a bound belong to the grade below it: 0.6 is still poor, 0.61 is mixed.
test.each([
  [1.01, 'Instant'],
  [1, 'Good reviews'],
  [0.9, 'Mixed reviews'],
  [0.61, 'Mixed reviews'],
  [0.6, 'Poor reviews'],
  [undefined, 'Poor reviews'],
])('a trust of %s is called "%s"', (score, label) => {
  renderApp(<TrustBadge trustScore={score} />);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

// Here 0.9 already counts as fast, while 0.5 is not yet slow. Without a label the badge must
// render nothing at all.
test.each([
  [0.9, 'Fast'],
  [0.89, undefined],
  [0.5, undefined],
  [0.49, 'Slow'],
  [undefined, undefined],
])('a speed of %s is called "%s"', (score, label) => {
  renderApp(<SpeedBadge speedScore={score} />);
  if (label) expect(screen.getByText(label)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});

// The name sits in a nested text, so the match is on the whole line.
test('a country can call its wallet by a name of its own', () => {
  setEnvConfig({ serverEnv: { fiat_wallet_display_name_in_quick_trade: 'Express' } });
  renderApp(<PaymentMethod paymentMethod="fiat_wallet" currency="VND" />);
  expect(screen.getByText('Payment: Express')).toBeOnTheScreen();
});
