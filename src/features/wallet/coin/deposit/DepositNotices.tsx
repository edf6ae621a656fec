import { useServerEnv } from '@/core/env';
import { hasNoticeMessages, NoticeMessages } from '@/navigation/notices';
import { Card } from '@/ui/kit/Card';

const places = ['wallet_coin_deposit' as const];

/** What the operator says about deposits of a coin. */
export function DepositNotices({ coinCurrency }: { coinCurrency: string }) {
  useServerEnv('notice_msgs'); // one may come while the screen is open
  if (!hasNoticeMessages(places, coinCurrency)) return null;
  return (
    <Card>
      <NoticeMessages testID="wallet-coin-deposit-messages" places={places} coinCurrency={coinCurrency} />
    </Card>
  );
}
