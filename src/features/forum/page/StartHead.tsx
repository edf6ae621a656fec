import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { isNativeApp } from '@/platform/target';
import { Button } from '@/ui/kit/Button';

/** Says where the reader is, and that they can write here too. On the phone the screen has its name already. */
export function StartHead() {
  const stateGo = useStateGo();
  const write = (
    <Button size="small" title={translate('submit_an_article')} onPress={() => stateGo({ type: 'root.submitPost' })} />
  );
  return isNativeApp ? (
    <View style={styles.onPhone}>{write}</View>
  ) : (
    <PageHead keepsTitles title={translate('home_page')}>
      {write}
    </PageHead>
  );
}

const styles = StyleSheet.create({ onPhone: { alignItems: 'flex-end', paddingTop: 16, paddingBottom: 4 } });
