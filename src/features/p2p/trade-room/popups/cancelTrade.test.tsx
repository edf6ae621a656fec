/*
 * Renders the cancel popup for a paid trade, ticks every box and confirms, to check how many boxes
 * each payment method brings and which answer reaches the caller.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { offer } from '../../offers/example';
import { trade } from '../example';
import { CancelTradePopup } from './CancelTradePopup';

test.each([
  ['local_bank', 2],
  ['cash_deposit', 1],
])('whoever said that they paid by %s is asked only for what they can have looked for', (payment_method, count) => {
  const onCancelTrade = jest.fn();
  const paid = trade({ status: 'paid', offer_data: offer({ payment_method }) });
  renderApp(<CancelTradePopup isOpened tradeWithRole={paid} onCancelTrade={onCancelTrade} onClose={jest.fn()} />);
  const ticks = screen.getAllByRole('checkbox');
  expect(ticks).toHaveLength(count);
  // The confirm button is disabled until all boxes are ticked, so skipping one would leave
  // `onCancelTrade` uncalled.
  for (const tick of ticks) fireEvent.press(tick);
  fireEvent.press(screen.getByRole('button', { name: 'Cancel the trade' }));
  expect(onCancelTrade).toHaveBeenCalledWith('not_sent');
});
