import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { settings } from '@/platform/settings';
import { GOOGLE_PLAY, storePage } from '@/platform/storePage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { later } from '@/ui/shared/later';
import { StoreLink } from './StoreLink';

const CodeForPhones = later(async () => (await import('./CodeForPhones')).CodeForPhones, null);

/**
 * The apps in their stores, and for those who sit at a computer a code that their phone reads. `onlyMobileApp` leaves out
 * the code.
 */
export function DownloadAppLinks({ onlyMobileApp }: { onlyMobileApp?: boolean }) {
  const isAtComputer = useLgScreen();
  return (
    <View style={styles.links}>
      {isAtComputer && !onlyMobileApp && <CodeForPhones />}
      <View style={styles.stores}>
        <StoreLink href={GOOGLE_PLAY} title={translate('apps_google_play')} />
        {settings.IOS_APP_ID && <StoreLink href={storePage(true)} title={translate('apps_app_store')} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 24 },
  stores: { gap: 12 },
});
