/*
 * Tells of a country's extra yearly earnings, with a link to the details where one is set. Both
 * come from server settings keyed by country code.
 */
import { multiply } from '@/core/amounts';
import { getCurrentCountryCode, useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';

type ByCountry<Value> = Partial<Record<string, Value>>;

/** In some countries liquidity earns more for a while. */
export function CampaignLiquidityDualEarningHelpText() {
  const country = getCurrentCountryCode();
  const links = useServerEnv<ByCountry<string>>('campaign_liquidity_dual_earning_url_by_country', {});
  const bonuses = useServerEnv<ByCountry<number>>('campaign_liquidity_dual_earning_bonus_apr_countries', {});
  const bonus = bonuses[country];
  // A country without its own link gets the default one; without either, the text stands alone.
  const link = links[country] ?? links.default;
  // A bonus of 0 counts as none.
  if (!bonus) return null;
  // The bonus is a fraction: 0.02 is shown as 2.
  return (
    <VText color="text600">
      {translate('dual_bonus_info', { bonus_apr: multiply(bonus, 100) })}{' '}
      {link && <ExternalLink href={link}>{translate('detailed')}</ExternalLink>}
    </VText>
  );
}
