import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTranslated } from '@/core/env';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Section } from '@/ui/classic/Section';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useLendingAssetListMap } from '..';
import { LoanCard } from '../health';
import { MyAssetList } from './MyAssetList';
import { MyAssetsOverview } from './Overview';
import { useLivePosition } from './useLivePosition';

/** What the user has in the pool and owes it, and how far their collateral is from being sold. */
export function MyAssetsContainer() {
  const stateGo = useStateGo();
  const { lendingMyAssets: position, error, reload } = useLivePosition();
  const hasTerms = Object.keys(useLendingAssetListMap()).length > 0;
  const isThere = !!position.deposits && hasTerms;
  useEffect(() => void setTranslated(translate('my_assets')), []);
  return (
    <Section size="sm" containerType="compact" testID="lending-my-assets-page">
      <View style={styles.page}>
        <View style={styles.head}>
          {/* The phone's header says it already. */}
          {!isNativeApp && (
            <VText heading={1} type="h3">
              {translate('my_assets')}
            </VText>
          )}
          <Button
            type="text"
            size="small"
            accessibilityRole="link"
            title={translate('lending_transaction_page_title')}
            onPress={() => stateGo({ type: 'root.lending.transactions' })}
          />
        </View>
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
    </Section>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
