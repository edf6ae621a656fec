import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { reportError } from '@/core/analytics';
import { setEnvConfig } from '@/core/env/globals';
import type { EnvConfig } from '@/core/env/records';
import { get, setApiAddress } from '@/core/http';
import { NotificationList } from '@/core/notifications';
import { type AppStore, assignStore, createAppStore } from '@/core/store';
import { loadTranslation, setLanguages } from '@/i18n';
import { languages } from '@/i18n/tables';
import { settings } from '@/platform/settings';
import { isNativeApp } from '@/platform/target';
import { features } from './features';

setLanguages(languages);

/** The root of both faces. */
export function Bootstrap() {
  const [store, setStore] = useState<AppStore>();
  useEffect(() => {
    setApiAddress(settings.API_URL);
    void get<EnvConfig>('/frontend-api/betakiro/env-config', { country: 'vn', locale: 'en' }).then(async config => {
      setEnvConfig(config);
      await loadTranslation(config.serverEnv.locale ?? 'en');
      const { appStore } = createAppStore({ features, report: reportError });
      assignStore(appStore);
      setStore(appStore);
    });
  }, []);
  if (!store) return <View />;
  return (
    <Provider store={store}>
      <View>
        <Text role="heading">{isNativeApp ? 'Vantorix app' : 'Vantorix'}</Text>
        <NotificationList />
      </View>
    </Provider>
  );
}
