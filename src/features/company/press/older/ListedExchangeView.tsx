/*
 * Shows a row of logos for the price listing sites named in the server's settings. Each entry's
 * key names the logo file and serves as its alternative text, and its value is the address to link
 * to. Without entries the section, title included, is not drawn.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { classStyle } from '@/ui/base/classStyle';
import { PlainText } from '@/ui/classic/PlainText';
import { VImage } from '@/ui/classic/VImage';
import { ExternalLink } from '@/ui/shared/ExternalLink';

/** Outside sites that list the prices of exchanges, ours among them. */
export function ListedExchangeView() {
  // Read before the early return, since a hook must run at each render.
  const sites = Object.entries(useServerEnv('price_listing_sites', {}));
  if (sites.length === 0) return null;
  return (
    <View style={[styles.section, classStyle('container block-45 exchange-section')]}>
      <View style={classStyle('title-section text-center')}>
        <PlainText size={18} bold align="center" className="title-text">
          {translate('exchangesListedOn')}
        </PlainText>
      </View>
      <View style={[styles.sites, classStyle('row')]}>
        {sites.map(([key, address]) => {
          // Built once for both cases below: a site with an address gets its logo wrapped in a
          // link, one without shows the bare logo.
          const logo = (
            <VImage src={`/exchange_index/${key}.png`} alt={key} width={180} height={48} className="img-fluid" />
          );
          // The 12 columns are shared out evenly: four sites give col-3 each, three give col-4.
          return (
            <View key={key} style={classStyle(`exchange-item text-center col-${12 / sites.length}`)}>
              {address ? (
                <ExternalLink href={address} variant="none">
                  {logo}
                </ExternalLink>
              ) : (
                logo
              )}
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 24 },
  sites: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 24 },
});
