/*
 * Draws the page of the user's position: a head with a link to the transactions, then the loan
 * card, the figures and the list. useLivePosition supplies the position, the error and the reload,
 * while the reserves come from the shared map. The parts below the head wait for both, since debts
 * are worked out from a coin's amount and its terms together.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { RootLink } from '@/ui/shared/RootLink';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useLendingAssetListMap } from '..';
import { LoanCard } from '../health';
import { MyAssetList } from './MyAssetList';
import { MyAssetsOverview } from './Overview';
import { useLivePosition } from './useLivePosition';

/** What the user has in the pool and owes it, and how far their collateral is from being sold. */
export function MyAssetsContainer() {
  const { lendingMyAssets: position, error, reload } = useLivePosition();
  const hasTerms = Object.keys(useLendingAssetListMap()).length > 0;
  // deposits is null until the first answer, and an empty array counts as known. A failed reload
  // keeps the old position, so the error then stands above the figures instead of replacing them.
  const isThere = !!position.deposits && hasTerms;
  return (
    <ContainerCompact testID="lending-my-assets-page">
      <PageHead title={translate('my_assets')} back={{ type: 'root.lending' }}>
        <View>
          <RootLink isTarget to={{ type: 'root.lending.transactions' }}>
            {translate('lending_transaction_page_title')}
          </RootLink>
        </View>
      </PageHead>
      <View style={styles.page}>
        {error && <LoadFailed message={error} isPart={isThere} onReload={reload} />}
        {!isThere && !error && <Skeleton rows={6} rowHeight={64} />}
        {isThere && (
          <>
            <LoanCard position={position} />
            <MyAssetsOverview {...position} />
            <MyAssetList {...position} />
          </>
        )}
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingBottom: 16 },
});
