import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { LuckyTradeGift } from '../lucky-trade';
import { CAMPAIGN_TYPES } from '../lucky-trade/records';
import { loadCampaign } from './actions';
import { SellInMayCampaignView } from './SellInMayCampaignView';
import { campaignSellInMayCampaign } from './slice';

/** Boxes with gifts: some each day, others for trades. */
export function CashbackCampaign() {
  const dispatch = useDispatch();
  const onLoad = () => void dispatch(loadCampaign.request());
  useMissedMessages(onLoad);
  const state = useSelector(campaignSellInMayCampaign.select);
  return (
    <Container>
      <PageHead title={state.campaign?.name ?? translate('sell_in_may')} />
      <SellInMayCampaignView {...state} onLoad={onLoad} />
      <LuckyTradeGift of="trades" campaignType={CAMPAIGN_TYPES.SELL_IN_MAY} />
    </Container>
  );
}
