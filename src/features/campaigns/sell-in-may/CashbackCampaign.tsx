import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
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
  return (
    <>
      <SellInMayCampaignView {...useSelector(campaignSellInMayCampaign.select)} onLoad={onLoad} />
      <LuckyTradeGift of="trades" campaignType={CAMPAIGN_TYPES.SELL_IN_MAY} />
    </>
  );
}
