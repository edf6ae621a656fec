/*
 * Shows the fund named in the address, from loading through failure to its details, and keeps the
 * holding up to date while the page is open.
 */
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useEarnFund } from '../fund';
import { useHoldingNews } from '../fund-money';
import { EarnFundDetails } from './EarnFundDetails';

export function EarnFundDetailsPage({ match: { params } }: PageProps) {
  const { fund, error, load } = useEarnFund(params.id);
  // News ends in earnHoldingChanged, which makes the fund routine load the fund again; the new
  // record then arrives through useEarnFund.
  useHoldingNews();
  // Rows of placeholders appear only with neither fund nor error. An error after a successful load
  // stands above the old details instead of replacing them.
  return (
    <ContainerCompact testID="earn-fund-details">
      <PageHead
        title={fund?.name ?? translate('earn')}
        icon={fund && <CoinIcon coin={fund.coin_currency} size={32} />}
        back={{ type: 'root.landing', payload: { mode: 'earn' } }}
      />
      <Card style={styles.card}>
        {error && <LoadFailed message={error} onReload={load} isPart={!!fund} />}
        {fund ? <EarnFundDetails fund={fund} /> : !error && <Skeleton rows={5} rowHeight={44} />}
      </Card>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
