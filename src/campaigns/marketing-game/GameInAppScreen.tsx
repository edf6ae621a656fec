/*
 * Looks up the game named in the route and opens its address in the in-app browser without a
 * navigation bar. Until there is an address, the browser is left out.
 */
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/navigation';
import { InAppBrowser } from '@/navigation/phone/browser/InAppBrowser';
import { ROOM_ABOVE } from '@/navigation/phone/browser/NavBar';
import { COLORS } from '@/ui/kit/config/colors';
import { useMarketingGame } from './useMarketingGame';

/** A game over the whole screen of the phone. */
export function GameInAppScreen({ match }: PageProps) {
  // One flag from the hook adds a violet strip of ROOM_ABOVE height over the browser.
  const { isQuobaria, url } = useMarketingGame({ game: match.params.game });
  return (
    <View style={styles.fill}>
      {isQuobaria && <View style={styles.top} />}
      {url && <InAppBrowser url={url} hideNavBar />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  top: { height: ROOM_ABOVE, backgroundColor: COLORS.violet1000 },
});
