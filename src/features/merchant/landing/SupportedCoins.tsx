import { StyleSheet, View } from 'react-native';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { COLORS } from '@/ui/kit/config/colors';

/** The first is what most merchants receive. */
const [MAIN, ...OTHERS] = ['usdt', 'btc', 'eth', 'bnb', 'xrp'] as const;

/** Its radius, as a share of the picture, as are all places on it. */
const ORBIT = 0.34;

const placeOf = (index: number) => {
  const angle = (index / OTHERS.length) * 2 * Math.PI - Math.PI / 4;
  return { left: 0.5 + ORBIT * Math.cos(angle), top: 0.5 + ORBIT * Math.sin(angle) };
};

/** The coins that customers pay with, around the one that they become. */
export function SupportedCoins({ size }: { size: number }) {
  const coin = (icon: string, share: number, { left, top }: { left: number; top: number }) => {
    const width = size * share;
    return (
      <View key={icon} style={[styles.coin, { left: left * size - width / 2, top: top * size - width / 2 }]}>
        <CoinIcon coin={icon} size={width} />
      </View>
    );
  };
  return (
    <View aria-hidden style={styles.place}>
      <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
        <View style={[styles.orbit, { margin: size * (0.5 - ORBIT), borderRadius: size / 2 }]} />
        {coin(MAIN, 0.26, { left: 0.5, top: 0.5 })}
        {OTHERS.map((other, index) => coin(other, 0.16, placeOf(index)))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  disc: { backgroundColor: COLORS.violet50 },
  orbit: { flex: 1, borderWidth: 1, borderColor: COLORS.violet200 },
  coin: { position: 'absolute' },
});
