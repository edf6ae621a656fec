import { divide, formatCoinAmount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';

/** What points become. Nothing where the exchange doesn't say what they are worth. */
export function KovraForPoints({ points }: { points: string }) {
  const pointsPerKovra = useServerEnv('lae_credits_per_kovra');
  if (!pointsPerKovra) return null;
  const amount = formatCoinAmount(divide(points || 0, pointsPerKovra), 'kovra', {
    unitFormat: 'unit',
    stripInsignificantZeros: true,
  });
  return (
    <Facts>
      <Fact label={translate('credit_kovra_you_get')}>{amount}</Fact>
    </Facts>
  );
}
