/*
 * Shows the steps of the opening while the store holds both a prepared trade and its offer.
 * Otherwise, an empty box leads to the landing page in the current coin.
 */
import { useSelector } from 'react-redux';
import { getCurrentCoin } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { selectPreparedTrade, selectPreparedTradeOffer } from '../../offers/prepared-trade';
import { TradeCreateSteps } from './TradeCreateSteps';

/** Turns what somebody chose on an offer's page into a trade. */
export function TradeCreatePage() {
  const stateGo = useStateGo();
  const trade = useSelector(selectPreparedTrade);
  const offer = useSelector(selectPreparedTradeOffer);
  // `onCreatingTrade` clears the prepared trade only after the location has left
  // `root.tradeCreate`, so a trade that has just opened does not flash the empty box.
  if (trade && offer) return <TradeCreateSteps offer={offer} trade={trade} />;
  return (
    <Container>
      <PageHead title={translate('create_trade_title')} />
      <Card>
        <EmptyBox
          title={translate('trade_none_prepared')}
          btnTitle={translate('trade_choose_offer')}
          onPress={() => stateGo({ type: 'root.landing', payload: { mode: getCurrentCoin() } })}
        />
      </Card>
    </Container>
  );
}
