/*
 * Draws the details page from what useSentCoin gives: a failure first, then the record, and a
 * skeleton while there is neither. The steps open to the sender are built once and placed either
 * in the bar of the page or at the end of the card.
 */
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { isCancellable } from '../standing';
import { NextSteps } from './NextSteps';
import { SentCoinFacts } from './SentCoinFacts';
import { SentCoinHead } from './SentCoinHead';
import { namedBy, useSentCoin } from './useSentCoin';

/** One withdrawal or gift: how it stands, everything that is known of it, and what its sender can still do. */
export function WithdrawalDetailsPage({ match: { params } }: PageProps) {
  // The record stays undefined until the stored one matches the address in both id and kind, so a
  // previous page's record is never drawn under this title.
  const { sent, error, load, cancelling, cancel } = useSentCoin(params);
  const hasBar = useHasNextStepBar();
  // Taken from the address and not from the record, so the title is right before anything has
  // loaded.
  const title = translate(
    namedBy(params).isGift ? 'transaction_coin_gift_operation' : 'transaction_coin_withdrawal_operation',
  );

  // A failed reload leaves the old record in the store, so the error has to be tested as well:
  // otherwise steps for a possibly outdated record would stand beside the failure message.
  const steps = sent && !error && isCancellable(sent) && (
    <NextSteps sent={sent} cancelling={cancelling} onCancel={cancel} />
  );
  return (
    <PageWithNextStep nextStep={hasBar && steps}>
      <ContainerCompact testID="withdrawal-coin-details">
        <PageHead title={title} back={{ type: 'root.dashboard.wallets' }} />
        <Card style={styles.card}>
          {error ? (
            <LoadFailed message={error} onReload={load} />
          ) : sent ? (
            <>
              <SentCoinHead sent={sent} />
              <SentCoinFacts sent={sent} />
            </>
          ) : (
            <Skeleton rows={5} rowHeight={48} />
          )}
          {!hasBar && steps}
        </Card>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
