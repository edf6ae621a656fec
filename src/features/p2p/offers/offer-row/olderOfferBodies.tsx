/*
 * Draws what an offer says of itself in the two older generations, from the same pieces in a
 * different order. Both leave out the payment on wider screens, Classic from isMdScreen and V2
 * from isLgScreen. The total is compared with undefined, so that a total of zero is still shown.
 */
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Space } from '@/ui/kit/Space';
import type { OfferBodyDrawingProps } from './OfferBody';
import { OfferItemBasicInfo } from './OfferItemBasicInfo';
import { PaymentInfo } from './PaymentInfo';
import { TotalAmount } from './TotalAmount';
import { TradeCompletionTime } from './TradeCompletionTime';
import { UsernameBadge } from './UsernameBadge';
import { usualSeconds } from './usualTime';

/**
 * Only this drawing shows the usual time itself. It is compared with null because a bare 0 before
 * && would be rendered as text, which React Native refuses outside a Text.
 */
export const Classic = ({ offer, displayTotalAmount, isMdScreen }: OfferBodyDrawingProps) => {
  const seconds = usualSeconds(offer);
  return (
    <VerticalLayout itemSpacing="xs">
      <OfferItemBasicInfo offer={offer} />
      <VerticalLayout itemSpacing="sm">
        <UsernameBadge offer={offer} />
        {!isMdScreen && <PaymentInfo offer={offer} />}
      </VerticalLayout>
      {displayTotalAmount !== undefined && <TotalAmount displayTotalAmount={displayTotalAmount} />}
      {seconds !== null && <TradeCompletionTime time={seconds} />}
    </VerticalLayout>
  );
};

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
