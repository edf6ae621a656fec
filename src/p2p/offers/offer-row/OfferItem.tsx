/*
 * Draws one offer as a row, in the layout of the reader's generation. OfferItem gathers what the
 * layouts can't get from the caller, the two screen sizes and the blacklist flag, and passes it on
 * with its own props to Drawn, which picks Classic, V2 or OfferItemV2Point1. Classic and V2 call
 * no hooks themselves, so what they show depends on their props and on the parts they are built
 * from.
 */
import { useSelector } from 'react-redux';
import { selectCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import type { PressHandler } from '@/ui/base/props';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
import { useLgScreen, useMdScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import type { OfferRecord, OfferType } from '../records';
import { inGenerations } from './generation';
import { OfferItemBasicInfo } from './OfferItemBasicInfo';
import { OfferItemV2Point1 } from './OfferItemV2Point1';
import { PaymentInfo } from './PaymentInfo';
import { TotalAmount } from './TotalAmount';
import { TradeCompletionTime } from './TradeCompletionTime';
import { UsernameBadge } from './UsernameBadge';

export interface OfferItemProps {
  offer: OfferRecord;
  /** What the trade that somebody looks for comes to: an amount, a space and a currency. */
  displayTotalAmount?: string;
  // The newest drawing holds the button too.
  offerId?: string | number;
  /** The reader's side. */
  tradeType?: OfferType;
  btnTradeTitle?: string;
  onClick?: PressHandler;
}

export interface OfferItemDrawingProps extends OfferItemProps {
  isMdScreen: boolean;
  isLgScreen: boolean;
  blacklisted?: boolean;
}

/**
 * Payment is left out when isMdScreen is set. The completion time is tested by type and not by
 * truth, so 0 is still drawn, while null and undefined are not.
 */
const Classic = ({ offer, displayTotalAmount, isMdScreen }: OfferItemDrawingProps) => (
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

/**
 * Each optional part brings its own Space, so leaving one out leaves no double gap. Payment
 * depends on isLgScreen here, where Classic looks at isMdScreen.
 */
const V2 = ({ offer, displayTotalAmount, isLgScreen }: OfferItemDrawingProps) => (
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

/**
 * Built once, outside any render: a component made anew in each render would be a new type to
 * React, which would then remount the whole row.
 */
const Drawn = inGenerations('OfferItem', { classic: Classic, v2: V2, 'v2.1': OfferItemV2Point1 });

/** What a row says of an offer. */
export const OfferItem = (props: OfferItemProps) => (
  <Drawn
    {...props}
    isMdScreen={useMdScreen()}
    isLgScreen={useLgScreen()}
    blacklisted={useSelector((state: RootState) => selectCurrentUser(state)?.is_in_blacklist)}
  />
);
