/*
 * Draws a single row with an icon and a short text in its middle. It takes no props, so memo
 * spares it another render whenever only the table around it changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VTable } from '@/ui/classic/VTable';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** Stands in the table when no pool fits. */
export const EmptyItem = memo(() => (
  <VTable.Row testID="no-pool-results">
    <VTable.Data>
      <View style={styles.box}>
        <Icon name="empty" size={24} color="text500" />
        <VText color="text500">{translate('generic_empty')}</VText>
      </View>
    </VTable.Data>
  </VTable.Row>
));

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
});
