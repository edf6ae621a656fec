/*
 * Invites visitors to trade with a picture, a line of text and a button that leads to the login.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { VImage } from '@/ui/classic/VImage';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/** The way in for visitors. */
export function BottomBanner() {
  const stateGo = useStateGo();
  const isMdScreen = useMdScreen();
  // The picture is square, 120 on screens that count as medium and 68 below; padding and text size
  // switch at the same point, so the banner shrinks as a whole.
  const size = isMdScreen ? 120 : 68;
  return (
    <View style={[styles.banner, { padding: isMdScreen ? 40 : 8 }]}>
      <VImage src="/gift-card-landing/profit-3.webp" width={size} height={size} />
      <VText type={isMdScreen ? 'h2' : 'h5'} bold align="center">
        Buy & Sell Crypto in Minutes. Join The Top Secured Exchange
      </VText>
      <Button title="Start trading on Vantorix NOW!" onPress={() => stateGo({ type: 'root.login' })} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 16, borderRadius: 16, backgroundColor: COLORS.violet100 },
});
