/*
 * Draws the two coins of an order in a line, from the one given to the one received, with an arrow
 * between them.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { SwapOrder } from '../../records';

/**
 * The raw code picks the icon, while the text shows the code as `displayCurrency` writes it.
 */
const Coin = ({ code }: { code: string }) => (
  <CoinIconWithText icon={code} size={24}>
    <VText bold>{displayCurrency(code)}</VText>
  </CoinIconWithText>
);

/** "[Swap] USDT → ETH" */
export const SwapPairHeader = ({ swap: { source_coin, destination_coin } }: { swap: SwapOrder }) => (
  <View style={styles.pair}>
    <VText bold color="violet700">{`[${translate('swap')}]`}</VText>
    <Coin code={source_coin} />
    <Icon name="arrow-right" size={20} />
    <Coin code={destination_coin} />
  </View>
);

/**
 * On narrow screens the parts wrap onto further lines, each centred, instead of being cut off.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
