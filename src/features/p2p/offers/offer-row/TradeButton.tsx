import type { ReactNode } from 'react';
import type { PressHandler } from '@/ui/base/props';
import { Button } from '@/ui/kit/Button';
import type { OfferType } from '../records';

export interface ActionOfferItemProps {
  title: string;
  /** With whom one would trade. */
  accessibilityLabel?: string;
  disabled?: boolean;
  /** The reader's side. */
  tradeType?: OfferType;
  handleStartTrade?: PressHandler;
  // What the newer views call the two before.
  offerType?: OfferType;
  onStartTrade?: PressHandler;
  /** In seconds; null when nobody has traded with it yet. */
  time?: number | null;
  /** The offer of a pool, which trades at once. */
  isAmm?: boolean;
  renderPaymentInfo?: ReactNode;
}

export const TRADE_BUTTON = 'best-offers-list-item-btn';

/** The way from an offer into a trade, in the colour of the reader's side. */
export const NewerButton = ({
  title,
  accessibilityLabel,
  disabled,
  offerType,
  onStartTrade,
  size,
}: ActionOfferItemProps & { size: 'small' | 'extra-small' }) => (
  <Button
    testID={TRADE_BUTTON}
    title={title}
    accessibilityLabel={accessibilityLabel}
    titleProps={{ bold: true }}
    size={size}
    backgroundColor={offerType === 'buy' ? 'green500' : 'red500'}
    disabled={disabled}
    onPress={onStartTrade}
  />
);

/** For rows that are the newest themselves. */
export const ActionOfferItemV2Point1 = (props: ActionOfferItemProps) => <NewerButton {...props} size="small" />;
