/*
 * Puts the notices for coin deposits in a card, and leaves no empty card behind when there are
 * none.
 */
import { NoticeMessages, useHasNoticeMessages } from '@/navigation/notices';
import { Card } from '@/ui/kit/Card';

/**
 * Made once, so each render passes the same array.
 */
const places = ['wallet_coin_deposit' as const];

/** What the operator says about deposits of a coin. */
export function DepositNotices({ coinCurrency }: { coinCurrency: string }) {
  if (!useHasNoticeMessages(places, coinCurrency)) return null;
  return (
    <Card>
      <NoticeMessages testID="wallet-coin-deposit-messages" places={places} coinCurrency={coinCurrency} />
    </Card>
  );
}
