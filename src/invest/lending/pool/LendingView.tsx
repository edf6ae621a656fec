/*
 * Stacks the lending page: the overview on top, then notices, the risk of the user's loan, the
 * list of assets and the instructions. The live position decides whether the loan card is there;
 * the other parts are drawn in any case and get nothing from it.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { NoticeMessages } from '@/navigation/notices';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { LoanRisk } from '../health';
import { useLivePosition } from '../my-assets/useLivePosition';
import { AssetList } from './AssetList';
import { HowTo } from './HowTo';
import { OverviewContainer } from './OverviewContainer';

/** The way into the pool: what it holds, on which terms, and how a loan that somebody has there stands. */
export function LendingView() {
  // One object both decides whether the card shows and feeds `LoanRisk`, so the two cannot
  // disagree.
  const { lendingMyAssets } = useLivePosition();
  // The card needs at least one entry in `borrows`. A missing list gives undefined and an empty
  // one gives 0; `!!` makes both false, because a bare 0 would be rendered as text outside a text
  // component, which React Native does not accept.
  return (
    <View testID="lending-page">
      <OverviewContainer />
      <Container>
        <View style={styles.page}>
          <NoticeMessages places={['lending']} />
          {!!lendingMyAssets.borrows?.length && (
            <Card size="lg" style={styles.loan}>
              <VText heading={2} type="h5">
                {translate('lending_risk_title')}
              </VText>
              <LoanRisk position={lendingMyAssets} />
            </Card>
          )}
          <AssetList />
          <HowTo />
        </View>
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 20 }, loan: { gap: 12 } });
