/*
 * Shows this month's extra bonus, or a line saying that there is none yet, and below it the bonus
 * of last month if there was one. ExtraBonus and the line in its place hang on the same hasBonus
 * test, so exactly one of them appears. Last month is given as a total only, without its reasons.
 */
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import type { AgencyOverview } from '../../records';
import { ExtraBonus, hasBonus } from './ExtraBonus';

/** The extra bonus of this month, and what the last one brought. */
export function FiatAgencyOverviewPanel({ overview }: { overview: AgencyOverview | null }) {
  // Without data the whole box is left out, heading included.
  if (!overview) return null;
  const { this_month, last_month } = overview;
  return (
    <Box padding="4x" backgroundColor="white">
      <VText type="h6" heading={2}>
        {translate('agency_bonus_this_month')}
      </VText>
      <ExtraBonus overviewThisMonth={this_month} />
      {!hasBonus(this_month) && <VText color="text500">{translate('agency_no_bonus_yet')}</VText>}
      {hasBonus(last_month) && (
        <>
          <Space size="2x" />
          <VText color="text500">
            {translate('agency_bonus_last_month', {
              bonus: `${formatNumber(last_month.total_extra_bonus)} ${last_month.fiat_currency ?? ''}`.trim(),
            })}
          </VText>
        </>
      )}
    </Box>
  );
}
