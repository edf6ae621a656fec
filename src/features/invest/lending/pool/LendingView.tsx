import { StyleSheet, View } from 'react-native';
import { NoticeMessages } from '@/navigation/notices';
import { Container } from '@/ui/base/Container';
import { LoanCard } from '../health';
import { useLivePosition } from '../my-assets/useLivePosition';
import { AssetList } from './AssetList';
import { HowTo } from './HowTo';
import { OverviewContainer } from './OverviewContainer';

/** The way into the pool: what it holds, on which terms, and how a loan that somebody has there stands. */
export function LendingView() {
  const { lendingMyAssets } = useLivePosition();
  return (
    <View testID="lending-page">
      <OverviewContainer />
      <Container>
        <View style={styles.page}>
          <NoticeMessages places={['lending']} />
          <LoanCard position={lendingMyAssets} />
          <AssetList />
          <HowTo />
        </View>
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 20 } });
