/*
 * Lays out the banner: what the pool is for, its figures and the button to the user's assets. The
 * parts stand side by side on a large screen and stack on a small one, and the button moves with
 * them: beneath the text when wide, after the figures when narrow. One button is drawn in either
 * case, as OverviewLendingInfo gets the handler only when isWide holds.
 */
import { StyleSheet, View } from 'react-native';
import { BackgroundImagesView } from '@/features/company/background-images';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { MyAssetButton } from './MyAssetButton';
import { OverviewLendingInfo } from './OverviewLendingInfo';
import { PoolOverviewBox, type PoolOverviewProps } from './PoolOverviewBox';

interface Props extends PoolOverviewProps {
  onGoToMyAsset(): void;
}

/** The head of the page. */
export function AssetsOverview({ onGoToMyAsset, ...pool }: Props) {
  const isWide = useLgScreen();
  return (
    <View testID="lending-overview" style={styles.banner}>
      <BackgroundImagesView place="lending" />
      <Container>
        <View style={[styles.parts, isWide && styles.beside]}>
          <View style={isWide && styles.half}>
            <OverviewLendingInfo onGoToMyAsset={isWide ? onGoToMyAsset : undefined} />
          </View>
          <View style={isWide && styles.half}>
            <PoolOverviewBox {...pool} />
          </View>
          {!isWide && <MyAssetButton onGoToMyAsset={onGoToMyAsset} />}
        </View>
      </Container>
    </View>
  );
}

/**
 * half gives both sides the same width in the row; stacked parts go without it and keep their
 * natural height.
 */
const styles = StyleSheet.create({
  banner: { backgroundColor: COLORS.violet1000, paddingVertical: 24 },
  parts: { gap: 20 },
  beside: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
});
