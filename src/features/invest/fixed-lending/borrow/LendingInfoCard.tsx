/*
 * Lists the rate, the interest, the total debt and the due time of the loan being planned.
 * Interest and debt come ready from the plan, while the rate is looked up by the term in the
 * store. The due time counts from the server's clock at each render, so it is a preview that moves
 * on.
 */
import { View } from 'react-native';
import { serverNow } from '@/core/clock';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { inCoin } from '../../coin-input';
import { percentText } from '../../lending/health';
import { useFixedLending } from '../hooks';
import type { FixedLendingReserve } from '../records';
import type { Plan } from './planOf';

/**
 * In seconds. The clock's milliseconds are divided by 1000 first, and a term of 30 days then adds
 * 30 * 86400 = 2592000.
 */
const DAY = 24 * 3600;

/** What a loan costs, and when it has to be paid back. */
export function LendingInfoCard({ reserve, plan }: { reserve: FixedLendingReserve; plan: Plan }) {
  const { term } = useFixedLending();
  const { currency, interest_rates } = reserve;
  return (
    <View style={{ gap: 4 }}>
      <Facts>
        <Fact label={translate('fixed_lending_rate')}>{percentText(interest_rates[term], { digits: 2 })}</Fact>
        <Fact testID="loan-interest" label={translate('fixed_lending_interest')}>
          {inCoin(plan.interest, currency)}
        </Fact>
        <Fact testID="loan-debt" label={translate('fixed_lending_total_debt')}>
          {inCoin(plan.debt, currency)}
        </Fact>
        <Fact label={translate('fixed_lending_due')}>{formatDateTime(serverNow() / 1000 + term * DAY)}</Fact>
      </Facts>
      <VText type="l4" color="text600">
        {translate('fixed_lending_late')}
      </VText>
    </View>
  );
}
