/*
 * Shows a row of links to an authenticator app in the app stores.
 */
import { StyleSheet, View } from 'react-native';
import { ExternalLink } from '@/ui/shared/ExternalLink';

/**
 * Both links are drawn on each platform: nothing here asks which one it runs on. The name is also
 * the React key, so it has to be unique.
 */
const stores = [
  { name: 'App Store', address: 'https://apps.apple.com/app/google-authenticator/id388497605' },
  {
    name: 'Google Play',
    address: 'https://play.google.com/store/apps/details?id=com.google.android.apps.authenticator2',
  },
];

/** Where to get an app that shows codes. */
export const DownloadLinks = () => (
  <View style={styles.row}>
    {stores.map(({ name, address }) => (
      <ExternalLink key={name} href={address}>
        {name}
      </ExternalLink>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 32, minHeight: 44, alignItems: 'center' },
});
