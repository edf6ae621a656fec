import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { VText } from '@/ui/kit/VText';
import { CoinTxLink } from '../../../dashboard/links';

interface Props {
  hash: string;
  coin: string;
  layer?: string;
}

/** By what everybody can find the transfer on its network. It is long, so it has lines of its own. */
export function Transaction({ hash, coin, layer }: Props) {
  const name = translate('sent_coin_hash');
  return (
    <View style={styles.transaction}>
      <VText color="text500">{name}</VText>
      <CopiableArea noBorder name={name} value={hash} textTruncate={false}>
        <CoinTxLink txHash={hash} coinCurrency={coin} coinLayer={layer} clampLines={2} />
      </CopiableArea>
    </View>
  );
}

const styles = StyleSheet.create({ transaction: { gap: 4 } });
