import { screen } from '@testing-library/react-native';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offer } from '../../offers/example';
import { trade } from '../../trade-room/example';
import { tradeFeature } from '../../trade-room/feature';
import { BankerPanel } from './BankerPanel';

test('an agent reads how many deposits and withdrawals are open, whichever trades the list below shows', async () => {
  const forOthers = { is_fiat_token_trade: true, offer_data: offer({ offer_type: 'sell' }) };
  const trades = [
    trade({ ref: 'T1', ...forOthers }, { role: 'seller' }),
    trade({ ref: 'T2', ...forOthers }, { role: 'seller' }),
    trade({ ref: 'T3' }),
  ];
  server.answers('/api/v2/trades', { trades });
  renderApp(<BankerPanel />, sessionFeature, tradeFeature);
  expect(await screen.findByText('Open trades as an agent: 2')).toBeOnTheScreen();
});
