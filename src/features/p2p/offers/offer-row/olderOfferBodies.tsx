import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Space } from '@/ui/kit/Space';
import type { OfferBodyDrawingProps } from './OfferBody';
import { OfferItemBasicInfo } from './OfferItemBasicInfo';
import { PaymentInfo } from './PaymentInfo';
import { TotalAmount } from './TotalAmount';
import { TradeCompletionTime } from './TradeCompletionTime';
import { UsernameBadge } from './UsernameBadge';

export const Classic = ({ offer, displayTotalAmount, isMdScreen }: OfferBodyDrawingProps) => (
  <VerticalLayout itemSpacing="xs">
    <OfferItemBasicInfo offer={offer} />
    <VerticalLayout itemSpacing="sm">
      <UsernameBadge offer={offer} />
      {!isMdScreen && <PaymentInfo offer={offer} />}
    </VerticalLayout>
    {displayTotalAmount !== undefined && <TotalAmount displayTotalAmount={displayTotalAmount} />}
    {typeof offer.trade_completion_time === 'number' && <TradeCompletionTime time={offer.trade_completion_time} />}
  </VerticalLayout>
);

export const V2 = ({ offer, displayTotalAmount, isLgScreen }: OfferBodyDrawingProps) => (
  <>
    <UsernameBadge offer={offer} />
    <Space size="2x" />
    <OfferItemBasicInfo offer={offer} />
    {displayTotalAmount !== undefined && (
      <>
        <Space size="2x" />
        <TotalAmount displayTotalAmount={displayTotalAmount} />
      </>
    )}
    {!isLgScreen && (
      <>
        <Space size="2x" />
        <PaymentInfo offer={offer} />
      </>
    )}
  </>
);
