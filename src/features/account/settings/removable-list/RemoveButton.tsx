/*
 * Shows a plain remove button that, once pressed, gives way to a cancel and a confirm button. Only
 * confirming leads to onRemove. The state belongs to each button, so asking in one row leaves the
 * others as they are.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { Button } from '@/ui/kit/Button';

interface Props {
  testID: string;
  /** What removing means here, unless it deletes. */
  title?: string;
  onRemove: () => void;
}

/** Takes two presses, so that nobody removes something by chance. */
export function RemoveButton({ testID, title = translate('delete'), onRemove }: Props) {
  const [isAsking, setAsking] = useState(false);
  const { press } = usePressOnce(onRemove);
  // Nothing here sets this back after confirming, so the pair stays until the user cancels or the
  // caller takes the entry away.
  if (!isAsking)
    return (
      <Button
        type="text"
        size="small"
        paddingHorizontal="0x"
        testID={testID}
        title={title}
        onPress={() => setAsking(true)}
      />
    );
  return (
    <View style={styles.pair}>
      <Button type="light" size="small" title={translate('buttonCancel')} onPress={() => setAsking(false)} />
      <Button
        size="small"
        backgroundColor="red500"
        testID="btn-confirm"
        title={translate('buttonConfirm')}
        onPress={press}
      />
    </View>
  );
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row', gap: 8 } });
