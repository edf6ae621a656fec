/*
 * Puts the user's trade quota on a card, for the foot of both layouts.
 */
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { TradeQuota } from '../steps/TradeQuota';
import { useTradeQuota } from '../steps/useTradeQuota';

export function YourQuota() {
  const quota = useTradeQuota();
  // The hook has to stand first in this condition: after the quota check it would be skipped in
  // some renders, which React forbids.
  if (!useIsLoggedIn() || !quota) return null;
  return (
    <Card>
      <VText heading={2} type="h6">
        {translate('express_quota')}
      </VText>
      <TradeQuota />
    </Card>
  );
}
