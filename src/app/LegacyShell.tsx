import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getApiDomains } from '@/core/env/apiDomains';
import { chooseLegacyVersion, getAsyncStorageItem, isLegacyVersionChosen } from '@/core/storage';
import { getCurrentDeviceLanguage, loadTranslation, translate } from '@/i18n';
import { SafeAreaProvider, SafeAreaView } from '@/platform/safeArea';
import { hideSplashScreen } from '@/platform/splash';
import { WebPage } from '@/platform/WebPage';
import { Button } from '@/ui/kit/Button';

/** The exchange's website over the whole screen: what opens when this app cannot, or is not wanted. */
export function LegacyShell() {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    void getApiDomains().then(({ activeDomain }) => setAddress(activeDomain));
    void hideSplashScreen();
  }, []);
  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.screen}>
        {address && <WebPage address={address} title="Vantorix" />}
        <WayBack />
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

/** Whoever chose the older app can leave it again. After a fault there is nothing to choose: the next start tries anew. */
function WayBack() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const prepare = async () => {
      if (!(await isLegacyVersionChosen())) return;
      await loadTranslation((await getAsyncStorageItem<string>('locale-code')) ?? getCurrentDeviceLanguage());
      setShown(true);
    };
    void prepare();
  }, []);
  if (!isShown) return null;
  return (
    <View style={styles.bar}>
      <Button type="light" fullWidth title={translate('new_version')} onPress={() => chooseLegacyVersion(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, bar: { paddingVertical: 8, paddingHorizontal: 16 } });
