import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { useMdScreen } from '@/ui/kit/config/screens';
import { RemoveButton } from './RemoveButton';

interface Props {
  testID: string;
  removeTestID: string;
  onRemove: () => void;
  children: ReactNode;
}

export const RemovableRow = ({ testID, removeTestID, onRemove, children }: Props) => (
  <View testID={testID} style={[styles.row, useMdScreen() && styles.wide]}>
    <View style={styles.name}>{children}</View>
    <RemoveButton testID={removeTestID} onRemove={onRemove} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: 8, paddingVertical: 12, borderTopWidth: 1, borderTopColor: COLORS.gray200 },
  wide: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexShrink: 1 },
});
