/*
 * Turns the server's map from level to daily limit into a list, one line per level, and closes it
 * with a line saying that the levels above have no limit.
 */
import { formatFiatAmount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';

/** How much can be bought from others within a day, level by level. Who buys from us has other limits. */
export function BuyingLimits() {
  const limits = Object.entries(useServerEnv('daily_aml_buying_limits', {}));
  // JavaScript lists whole-number keys in ascending order, so the last entry is the highest level:
  // with 0, 1 and 2 the closing line starts at 3.
  const last = limits.at(-1);
  if (!last) return null;
  return (
    <Card style={{ gap: 8 }}>
      <VText type="h6" heading={2}>
        {translate('kyc_buying_limits')}
      </VText>
      <Facts>
        {limits.map(([level, limit]) => (
          <Fact key={level} label={translate('level_name', { level })}>
            {translate('kyc_buying_limit', {
              amount: formatFiatAmount(limit, 'USD', { unitFormat: 'unit', stripInsignificantZeros: true }),
            })}
          </Fact>
        ))}
        <Fact label={translate('kyc_levels_from', { level: Number(last[0]) + 1 })}>{translate('kyc_no_limit')}</Fact>
      </Facts>
    </Card>
  );
}
