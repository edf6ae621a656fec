import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';
import { MissionPrice } from './MissionPrice';
import type { Mission } from './records';

/** The first line of a mission in a list: what it is, and what one gets for it. */
export const TitleAndPrice = ({ of: mission }: { of: Pick<Mission, 'title' | 'price' | 'coin_currency'> }) => (
  <View style={styles.line}>
    <VText heading={2} type="h6" style={styles.title}>
      {mission.title}
    </VText>
    <View style={styles.price}>
      <MissionPrice of={mission} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 16 },
  // Even one long word is broken, instead of pushing the price away.
  title: { flex: 1, minWidth: 0 },
  price: { flexShrink: 0 },
});
