/*
 * Says what extra bonus a month brings and lists the reasons for it. hasBonus is the common gate:
 * ExtraBonus shows nothing without a bonus, and the panel around it chooses its other lines by the
 * same test. wordsOf makes a sentence of each reason and gets the money already formatted.
 */
import { formatNumber } from '@/core/amounts';
import { beforeValue, inPercent, translate } from '@/i18n';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import type { BonusReason, MonthRecord } from '../../records';

/**
 * A missing month and a missing total both count as 0, and 0 is no bonus.
 */
export const hasBonus = (month?: MonthRecord) => (month?.total_extra_bonus ?? 0) > 0;

function wordsOf({ key, rate = 0, avg_rate = 0 }: BonusReason, bonus: string) {
  if (key === 'manual_add') return translate('cpl_commission_by_months_extra_bonus_reason_manual_add', { bonus });
  if (key === 'cancel_rate')
    return translate('cpl_commission_by_months_extra_bonus_reason_cancel_rate', {
      bonus,
      your_rate: inPercent(rate),
      avg_rate: inPercent(avg_rate),
    });
  return ''; // the exchange may know more reasons than this version of the app
}

/** What a month brings beside the offers themselves, and why. */
export function ExtraBonus({ overviewThisMonth }: { overviewThisMonth?: MonthRecord }) {
  // hasBonus is false for a missing month too; the first check is there so that TypeScript knows
  // the month exists below.
  if (!overviewThisMonth || !hasBonus(overviewThisMonth)) return null;
  const { total_extra_bonus, fiat_currency = '', reasons_for_extra_bonus: reasons } = overviewThisMonth;
  // Without a currency, trim takes away the space that would be left behind the number.
  const inMoney = (amount?: number) => `${formatNumber(amount)} ${fiat_currency}`.trim();
  return (
    <>
      <Space size="2x" />
      <VText>
        {beforeValue(translate('total_bonus'))}
        <VText bold>{inMoney(total_extra_bonus)}</VText>
      </VText>
      {reasons && (
        <>
          <Space size="2x" />
          <VText bold>{translate('include')}</VText>
          {reasons.map((reason, at) => (
            <VText key={at} style={{ marginTop: 4 }}>
              {wordsOf(reason, inMoney(reason.bonus))}
            </VText>
          ))}
        </>
      )}
    </>
  );
}
