/*
 * Draws a QR code that holds the full address of the apps page, with a caption below. The link may
 * be a bare path such as `/mobile_apps`, which means nothing to a phone's camera, so it is
 * resolved against the address of the current page.
 */
import { StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { browserPage } from '@/platform/browserPage';
import { VText } from '@/ui/kit/VText';
import { ZorvQR } from '@/ui/media/ZorvQR';

const page = { type: 'root.apps_download' };

/** Opens the page with the links on the phone that reads it. */
export function CodeForPhones() {
  const { href = '/' } = usePageLink(page);
  return (
    <View style={styles.code}>
      <ZorvQR sm text={new URL(href, browserPage.href()).href} />
      <VText type="l4" color="text600" align="center">
        {translate('apps_scan')}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({ code: { width: 150, gap: 8 } });
