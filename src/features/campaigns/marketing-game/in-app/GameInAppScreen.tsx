/*
 * Plays a game inside the phone app. useMarketingGame does the asking; until it yields an address
 * the screen shows a spinner or the problem, and after that the browser takes over.
 */
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/navigation';
import { InAppBrowser } from '@/navigation/phone/browser/InAppBrowser';
import { NavBar, ROOM_ABOVE } from '@/navigation/phone/browser/NavBar';
import { onPressBack } from '@/navigation/phone/onPressBack';
import { COLORS } from '@/ui/kit/config/colors';
import { Spin } from '@/ui/kit/Spin';
import { GameProblem } from './GameProblem';
import { useMarketingGame } from './useMarketingGame';

interface Props extends Pick<PageProps, 'match'> {
  /** The phone's own header stands above it. */
  hasHeader?: boolean;
}

/** A game over the whole screen of the phone. */
export function GameInAppScreen({ match, hasHeader = false }: Props) {
  const { isQuobaria, url, problem, ask } = useMarketingGame({ game: match.params.game });
  // A waiting or failed game must still let the user leave, so without the phone's header a bar is
  // drawn here, on which back and close do the same.
  if (!url)
    return (
      <View style={[styles.fill, styles.waiting]}>
        {!hasHeader && <NavBar title="" onPressBack={onPressBack} onPressClose={onPressBack} />}
        {problem ? <GameProblem problem={problem} onRetry={ask} /> : <Spin size="large" />}
      </View>
    );
  // The browser's own bar is hidden. Games played inside the app get a coloured strip at the top
  // when no header stands there.
  return (
    <View style={styles.fill}>
      {isQuobaria && !hasHeader && <View style={styles.top} />}
      <InAppBrowser url={url} hideNavBar />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  waiting: { gap: 32, backgroundColor: COLORS.gray50 },
  top: { height: ROOM_ABOVE, backgroundColor: COLORS.violet1000 },
});
