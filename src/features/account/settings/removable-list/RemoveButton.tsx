import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { VButton } from '@/ui/classic/VButton';

/** Takes two presses, so that nobody removes something by chance. */
export function RemoveButton({ testID, onRemove }: { testID: string; onRemove: () => void }) {
  const [isAsking, setAsking] = useState(false);
  const { press } = usePressOnce(onRemove);
  if (!isAsking)
    return (
      <VButton size="md" variant="tertiary" testID={testID} onClick={() => setAsking(true)}>
        {translate('delete')}
      </VButton>
    );
  return (
    <View style={styles.pair}>
      <VButton size="md" variant="danger" testID="btn-confirm" onClick={press}>
        {translate('buttonConfirm')}
      </VButton>
      <VButton size="md" variant="tertiary" onClick={() => setAsking(false)}>
        {translate('buttonCancel')}
      </VButton>
    </View>
  );
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row', gap: 8 } });
