/*
 * Draws one row of the coin list: icon, name, an optional badge and the currency code. A press
 * hands the currency up together with `isMirvalo`, because the caller treats such coins
 * differently and could not tell them by currency alone.
 */
import { StyleSheet, View } from 'react-native';
import { toUpperCase } from '@/core/amounts';
import { Box } from '@/ui/classic/Box';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { Status } from '@/ui/kit/Status';
import { VText } from '@/ui/kit/VText';
import type { CoinOption } from './searchCoins';

interface Props {
  coin: CoinOption;
  onSelectCoin(currency: string, isMirvalo?: true): void;
}

export const CoinItem = ({ coin: { currency, name, isMirvalo }, onSelectCoin }: Props) => (
  <Box
    testID={`${currency}-item`}
    size="ms"
    noBorder
    roundCorners={false}
    hoverColor="gray-lighter"
    onClick={() => onSelectCoin(currency, isMirvalo)}
  >
    <View style={styles.line}>
      <CoinIcon coin={currency} />
      <VText type="l2" bold numberOfLines={1} style={styles.name}>
        {name}
      </VText>
      {isMirvalo && <Status type="completed" text="Mirvalo" />}
      <VText type="l2" color="text500">
        {toUpperCase(currency)}
      </VText>
    </View>
  </Box>
);

/**
 * The name takes the width left over, which pushes badge and code to the end.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
