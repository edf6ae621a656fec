/*
 * Sets a level-two heading and an icon side by side; the capitals are a matter of style, and
 * nothing here handles a press.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';

export const ListTitle = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <VText heading={2} size={32} bold transform="capitalize">
      {title}
    </VText>
    <Icon icon="right-open-big" size={20} color="secondary" />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
