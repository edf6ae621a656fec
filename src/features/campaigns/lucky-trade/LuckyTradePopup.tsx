import type { Amount } from '@/core/amounts';
import { formatDateString } from '@/core/dates';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { BodyCoinGift, BodyGoodLuck, BodyTradeMore } from './bodies';
import { CAMPAIGN_TYPES, type CampaignType, type LuckyTradeInfo } from './records';

interface Props {
  giftType: LuckyTradeInfo['gift_type'];
  amount: Amount;
  currency: string;
  campaignName: string;
  campaignEndDate: string;
  minVolumeUsdt: Amount;
  currentUserName: string;
  campaignType?: CampaignType;
  open: boolean;
  setOpen(open: boolean): void;
}

/** What came of the draw: a gift, good wishes, or how much a trade needs to take part. */
export function LuckyTradePopup({ open, setOpen, ...gift }: Props) {
  const close = () => setOpen(false);
  return (
    <ConfirmDialog
      testID="lucky-trade-popup"
      isOpened={open}
      hideCancelButton
      confirmText={translate('close')}
      onConfirm={close}
      onClose={close}
      body={<Body {...gift} />}
    />
  );
}

function Body({ giftType, amount, currency, minVolumeUsdt, currentUserName, campaignType, ...campaign }: Gift) {
  const { campaignName } = campaign;
  const dueDate = formatDateString(campaign.campaignEndDate);
  if (giftType === 'coin_gift') return <BodyCoinGift {...{ currency, amount, dueDate, campaignType }} />;
  // A box of May is just empty: it may have come with the day, and no trade was too small.
  if (giftType === 'trade_more' && campaignType !== CAMPAIGN_TYPES.SELL_IN_MAY)
    return <BodyTradeMore {...{ minVolumeUsdt, dueDate, campaignName }} />;
  return <BodyGoodLuck {...{ currentUserName, campaignName, dueDate, campaignType }} />;
}

type Gift = Omit<Props, 'open' | 'setOpen'>;
