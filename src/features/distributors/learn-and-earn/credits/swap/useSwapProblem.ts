import { formatNumber } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';

/** Why so many points can't be swapped. The least is what one KOVRA costs. */
export function useSwapProblem(points: string, owned = 0) {
  const least = useServerEnv('lae_credits_per_kovra', 1);
  if (Number(points) > owned) return translate('credit_too_many_points', { points: formatNumber(owned) });
  if (Number(points) < least) return translate('credit_too_few_points', { points: formatNumber(least) });
}
