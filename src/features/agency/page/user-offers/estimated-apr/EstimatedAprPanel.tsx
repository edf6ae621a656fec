/*
 * Shows what the offers have earned and estimates the yearly return on a capital that the agent
 * types in. The capital is local state, filled once from the device's storage and written back
 * with each change. The estimate is not stored but worked out anew at each render, so it follows
 * the typing at once.
 */
import { useEffect, useState } from 'react';
import { type Amount, formatFiatAmount, formatFixedNumber } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import type { EarningSummary } from '../../records';
import { getFiatAgencyCapital, setFiatAgencyCapital } from './capital';
import { estimateApr } from './estimateApr';

/** What the agent's offers have earned, and what that would be in a year for the money behind them. */
export function EstimatedAprPanel({ earning }: { earning: EarningSummary }) {
  const { earned_amount, days, fiat_currency } = earning;
  const [capital, setCapital] = useState<Amount>('');
  // Reading takes a moment, and the agent may type meanwhile: what is typed wins over what was
  // stored. If nothing was stored, the 0 that comes back leaves the field empty.
  useEffect(() => void getFiatAgencyCapital().then(known => setCapital(typed => typed || known || '')), []);
  // 50 earned in 10 days with a capital of 1000 give 50 * 365 * 100 / (10 * 1000) = 182.5 per
  // cent. It is undefined unless both days and capital are above zero.
  const apr = estimateApr(earning, capital);
  // Before the first day with a trade, no capital brings an estimate.
  const needsCapital = apr === undefined && days > 0;
  return (
    <Box padding="4x" backgroundColor="white">
      <VText type="h6" heading={2}>
        {translate('agency_apr')}
      </VText>
      <VText type="d4" testID="estimated-apr">
        {apr === undefined ? '--' : inPercent(formatFixedNumber(apr, undefined, 1))}
      </VText>
      <VText color="text500">{translate(needsCapital ? 'agency_apr_needs_capital' : 'agency_apr_meaning')}</VText>
      <Space size="3x" />
      <NumberFormatInput
        label={translate('agency_capital')}
        value={capital}
        maxPrecision={2}
        right={<VText color="text500">{fiat_currency}</VText>}
        onChangeText={typed => {
          setCapital(typed);
          // Saved with each change, as there is no button for it; the field does not wait for the
          // storage.
          void setFiatAgencyCapital(typed);
        }}
      />
      <Space size="3x" />
      <Facts>
        <Fact label={translate('agency_earned')}>
          {formatFiatAmount(earned_amount, fiat_currency, { unitFormat: 'unit' })}
        </Fact>
        <Fact label={translate('agency_days')}>{String(days)}</Fact>
      </Facts>
    </Box>
  );
}
