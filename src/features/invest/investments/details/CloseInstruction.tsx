/*
 * Lays an icon beside two texts, a bold heading and a paragraph that names the coin in two ways.
 * It keeps no state and asks for nothing but the coin, so the caller decides when the advice
 * applies.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, displayCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';

/** What happens to the coins when somebody closes their investment. */
export const CloseInstruction = ({ baseCoin }: { baseCoin: string }) => (
  <View style={styles.instruction}>
    <Icon icon="info" size={20} />
    <View style={styles.words}>
      <VText bold>{translate('stop_instruction')}</VText>
      <VText color="text600">
        {translate('stop_instruction_content', {
          coinName: displayCurrencyName(baseCoin),
          coinCurrency: displayCurrency(baseCoin),
        })}
      </VText>
    </View>
  </View>
);

/**
 * flex: 1 gives the words the width that the icon leaves, so long text wraps within the row.
 */
const styles = StyleSheet.create({
  instruction: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 2 },
});
