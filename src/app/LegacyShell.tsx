import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getApiDomains } from '@/core/env/apiDomains';
import { SafeAreaProvider, SafeAreaView } from '@/platform/safeArea';
import { hideSplashScreen } from '@/platform/splash';
import { WebPage } from '@/platform/WebPage';

/** The exchange's website over the whole screen: what opens when this app cannot, or is not wanted. */
export function LegacyShell() {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    void getApiDomains().then(({ activeDomain }) => setAddress(activeDomain));
    void hideSplashScreen();
  }, []);
  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.screen}>{address && <WebPage address={address} title="Vantorix" />}</SafeAreaView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
