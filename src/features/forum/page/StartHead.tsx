import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';

/** Says where the reader is, and that they can write here too. On the phone the screen has its name already. */
export function StartHead() {
  const stateGo = useStateGo();
  return (
    <View style={styles.row}>
      {!isNativeApp && (
        <VText heading={2} type="h2">
          {translate('home_page')}
        </VText>
      )}
      <Button
        size="small"
        title={translate('submit_an_article')}
        onPress={() => stateGo({ type: 'root.submitPost' })}
        style={styles.end}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  end: { marginLeft: 'auto' },
});
