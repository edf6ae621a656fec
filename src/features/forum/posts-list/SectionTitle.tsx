import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** In the page's outline; all look the same. */
  level: 1 | 2;
  children: string;
}

/** Stands above a part of the forum. */
export const SectionTitle = ({ level, children }: Props) => (
  <View style={styles.row}>
    <VText heading={level} type="h4">
      {children}
    </VText>
    <Icon icon="right-open-big" size={20} color="secondary" />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
