/*
 * Stacks a small centred picture above the points card, in one column with a gap of 16.
 */
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { PointsCard } from './PointsCard';

export const MobileView = ({ points }: { points: number }) => (
  <View style={styles.column}>
    <VImage src="/learn-and-earn/credit.png" width={110} height={110} align="center" alt="" />
    <PointsCard points={points} />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 16 } });
