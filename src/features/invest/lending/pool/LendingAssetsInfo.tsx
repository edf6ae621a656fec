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

const styles = StyleSheet.create({ figure: { width: '50%', gap: 2 } });
