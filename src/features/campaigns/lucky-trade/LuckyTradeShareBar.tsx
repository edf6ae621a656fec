/*
 * A row of share buttons, one per network; what they share is the address of the site itself, not
 * of the campaign's page.
 */
import { StyleSheet, View } from 'react-native';
import { siteName } from '@/ui/markup/addresses';
import { ShareSocial } from '@/ui/shared/ShareSocial';

/** Friends who trade can win too. */
export const LuckyTradeShareBar = () => (
  <View style={styles.bar}>
    {(['facebook', 'twitter', 'reddit'] as const).map(network => (
      <ShareSocial key={network} network={network} size="lg" url={`https://${siteName()}`} />
    ))}
  </View>
);

const styles = StyleSheet.create({ bar: { flexDirection: 'row', gap: 16 } });
