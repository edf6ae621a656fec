/*
 * Draws a coin's icon with its name and code. The code's looks depend on the name: beside one it
 * is grey and of normal weight, alone it is bold in the default colour.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, displayCurrencyName } from '@/core/amounts';
import { isNativeApp } from '@/platform/target';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

const type = isNativeApp ? 'l3' : 'l2';

/** A coin's logo, name and code; where there is little room, its code alone. */
export const CoinName = withComponentMemo(({ coin }: { coin: string }) => {
  // A native app shows the name at any width, and there `numberOfLines` keeps a long one to a
  // single line; elsewhere the window has to be wide enough.
  const hasName = useMdScreen() || isNativeApp;
  return (
    <CoinIconWithText icon={coin} size={18} spacing="md">
      <View style={styles.words}>
        {hasName && (
          <VText testID="coin-name" type={type} bold numberOfLines={1}>
            {displayCurrencyName(coin)}
          </VText>
        )}
        <VText testID="coin-currency" type={type} bold={!hasName} color={hasName ? 'text500' : undefined}>
          {displayCurrency(coin)}
        </VText>
      </View>
    </CoinIconWithText>
  );
}, 'CoinName');

const styles = StyleSheet.create({ words: { flexShrink: 1 } });
