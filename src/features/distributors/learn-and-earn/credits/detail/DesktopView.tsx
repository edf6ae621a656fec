/*
 * Lays out two halves side by side: on the left the points above a box that leads to the swap
 * page, on the right a picture. The points come from the caller; the view itself adds just the
 * navigation.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VImage } from '@/ui/classic/VImage';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { PointsCard } from './PointsCard';

/** The head of the page where there is room: the points with the way to swap them, and a picture beside. */
export function DesktopView({ points }: { points: number }) {
  const stateGo = useStateGo();
  // The press handler sits on the box, so icon, text and arrow are one target.
  return (
    <View style={styles.halves}>
      <View style={styles.half}>
        <PointsCard points={points} />
        <Box
          backgroundColor="white"
          padding="4x"
          hasShadow
          onPress={() => stateGo({ type: 'root.mlmCreditProgramSwap' })}
          style={styles.swap}
        >
          <Icon icon="swap-credit" size={44} color="primaryA" />
          <VText bold style={styles.words}>
            {translate('credit_user_exchange_points_for_kovra')}
          </VText>
          <Icon icon="chev-right" color="primaryA" />
        </Box>
      </View>
      <View style={styles.half}>
        <VImage src="/learn-and-earn/credit.png" width={250} height={250} align="right" alt="" />
      </View>
    </View>
  );
}

/**
 * Both halves have flex 1 and share the width equally, whatever they hold. In the swap box `words`
 * takes the spare room and keeps the arrow at the edge.
 */
const styles = StyleSheet.create({
  halves: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  half: { flex: 1, gap: 16 },
  swap: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
