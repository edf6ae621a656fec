import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';

export const LendingAssetsInfo = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.figure}>
    <VText color="text200">{title}</VText>
    <VText type="h4" color="white">
      {value}
    </VText>
  </View>
);

// Two beside each other, unless a large figure needs the line for itself.
const styles = StyleSheet.create({ figure: { minWidth: '50%', paddingRight: 12, gap: 2 } });
