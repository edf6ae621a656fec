/*
 * Shows a page of the website inside the app, under a title that names the fiat token in capitals.
 */
import { StyleSheet } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { WebPage } from '@/platform/WebPage';

/** The fiat partner network has one page for all countries. */
export default function FiatPartnerNetworkView() {
  const domain = useServerEnv('beta_domain', '');
  const token = useServerEnv('fiat_token_name', '');
  const title = translate('fiat_agency', { currency: token.toUpperCase() });
  // The country in the path is fixed, so the user's own country changes nothing here.
  return <WebPage address={`${domain}/home/vn/fiat-partner-network`} title={title} style={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
