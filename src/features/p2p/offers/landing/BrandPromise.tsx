/*
 * Draws one row with a shield and a sentence of assurance about a coin. The reader's generation
 * decides size and colours, and forceV2 takes the classic look away.
 */
import { StyleSheet, View } from 'react-native';
import { isFiatToken, spokenCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import type { AnyColor } from '@/ui/base/palette';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { useGeneration } from '../offer-row/generation';

interface BrandPromiseProps {
  coin: string;
  /** Instead of the general promise. */
  message?: string;
  /**
   * Colours the shield and the words alike, and wins over the colours of either look.
   */
  brandPromiseTextColor?: AnyColor;
  forceV2?: boolean;
}

/** Says that nobody can run away with a coin or its price. Fiat tokens are sold by the exchange itself. */
export function BrandPromise({ coin, message, brandPromiseTextColor, forceV2 = false }: BrandPromiseProps) {
  // The hook stands above the early return, because React needs the same hooks at every render,
  // whichever coin is given.
  const isClassic = useGeneration() === 'classic' && !forceV2;
  if (isFiatToken(coin)) return null;
  // The classic look says this sentence even when a message is given; only the newer look prefers
  // the message.
  const promise = translate('brand_promise', { coinName: spokenCurrencyName(coin) });
  return (
    <View style={styles.row}>
      <Icon
        name="shield-flash"
        size={isClassic ? 14 : 30}
        color={brandPromiseTextColor ?? (isClassic ? 'white' : 'primaryA')}
      />
      <View style={styles.words}>
        <VText type={isClassic ? 'l3' : 'l2'} color={brandPromiseTextColor ?? (isClassic ? 'white' : 'contentPrimary')}>
          {isClassic ? promise : (message ?? promise)}
        </VText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
});
