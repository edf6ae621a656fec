/*
 * Loads one investment by the ref in its address and arranges the page around it. The hook's
 * result decides what shows: a skeleton while there is neither record nor error, a failure notice,
 * the summary, and the funding card while the status is awaiting. The control that ends the
 * investment is built once and goes either into the bar of the next step or to the bottom of the
 * card, not into both.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendEventLog } from '@/core/analytics';
import ContactSupport from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { EndInvestment } from '../EndInvestment';
import { InvestmentFunding } from './InvestmentFunding';
import { InvestmentSummary } from './InvestmentSummary';
import { useInvestment } from './useInvestment';

/** One investment: how it stands, the money that it still needs, and the way out of it. */
export function InvestmentDetailsPage({ match: { params } }: PageProps) {
  const { investment, error, load } = useInvestment(String(params.ref));
  // The empty list ties this to mounting, so a new ref on a page that stays mounted logs no second
  // view.
  useEffect(() => sendEventLog('invest_view_detail_investment'), []);

  // Before the record has loaded, and in other statuses, this is false, which makes action false
  // too and renders nothing.
  const canEnd = investment?.status === 'awaiting' || investment?.status === 'started';
  const action = canEnd && <EndInvestment fullWidth investment={investment} />;
  // What is left to do with one that waits is to pay for it; it is cancelled beside what it is.
  const isInBar = useHasNextStepBar() && investment?.status === 'started';
  // An error doesn't hide a record that is already there: the notice then appears as a part of the
  // card, above the summary.
  return (
    <PageWithNextStep nextStep={isInBar && action}>
      <ContainerCompact testID="investment-details">
        <PageHead title={translate('main_title_investment_details')} back={{ type: 'root.dashboard.investments' }} />
        <View style={styles.page}>
          <Card style={styles.card}>
            {error && <LoadFailed message={error} onReload={load} isPart={!!investment} />}
            {!investment && !error && <Skeleton rows={6} rowHeight={48} />}
            {investment && <InvestmentSummary investment={investment} />}
            {!isInBar && action}
          </Card>
          {investment?.status === 'awaiting' && (
            <InvestmentFunding
              investment={investment}
              way={params.usdt_getting_method === 'deposit' ? 'deposit' : 'trade'}
            />
          )}
          <ContactSupport context={translate('intercom_message_with_ref', { ref: params.ref })} />
        </View>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 }, card: { gap: 16 } });
