import { useDispatch, useSelector } from 'react-redux';
import { selectCurrentUserName } from '@/core/session';
import { useInFront } from '@/features/swap/live-market';
import {
  onLuckyTradePopupClosed,
  subscribeLuckyMerchantChargePopup,
  subscribeLuckyTradePopup,
  unsubscribeLuckyMerchantChargePopup,
  unsubscribeLuckyTradePopup,
} from './actions';
import { LuckyTradePopup } from './LuckyTradePopupOnDemand';
import type { CampaignType } from './records';
import { luckyTrade } from './slice';

interface Props {
  /** For what the gifts are that this page shows. */
  of: 'trades' | 'payments';
  campaignType?: CampaignType;
}

const WAYS = {
  trades: [subscribeLuckyTradePopup, unsubscribeLuckyTradePopup],
  payments: [subscribeLuckyMerchantChargePopup, unsubscribeLuckyMerchantChargePopup],
} as const;

/** Tells of gifts for as long as the page is in front. The next page begins without those of this one. */
export function LuckyTradeGift({ of, campaignType }: Props) {
  const dispatch = useDispatch();
  const [comes, leaves] = WAYS[of];
  useInFront([comes], [leaves, onLuckyTradePopupClosed]);
  const { luckyTradeInfo: gift } = useSelector(luckyTrade.select);
  const currentUserName = useSelector(selectCurrentUserName) ?? '';
  if (!gift) return null;
  return (
    <LuckyTradePopup
      key={Object.values(gift).join()} // a new gift has words of its own
      giftType={gift.gift_type}
      amount={gift.amount}
      currency={gift.currency}
      campaignName={gift.campaign_name}
      campaignEndDate={gift.campaign_end_date}
      minVolumeUsdt={gift.campaign_min_volume_usdt}
      {...{ currentUserName, campaignType }}
      open
      setOpen={() => dispatch(onLuckyTradePopupClosed())}
    />
  );
}
