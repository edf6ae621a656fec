/*
 * Writes an exchange as two currency views with an arrow between them. The given side follows the
 * caller's flags, while the received side also hides its amount as long as there is none above 0.
 */
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/core/amounts';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/classic/Icon';
import { CurrencyView, type Shown } from './CurrencyView';

/**
 * Absent amounts count as 0 and absent coins as an empty string. A parameter default stands in for
 * undefined but not for null, so a null desAmount is turned into 0 once more where it is drawn.
 */
export interface Transaction {
  srcAmount?: Amount;
  srcCoin?: string;
  /** Nothing until it is known. */
  desAmount?: Amount | null;
  desCoin?: string;
}

/** What was given, and what came of it. */
export const TransactionInfo = withComponentMemo(
  ({ srcAmount = 0, srcCoin = '', desAmount = 0, desCoin = '', showIcon, showAmount = true }: Transaction & Shown) => (
    <View testID="vantorix-express-transaction-info" style={styles.line}>
      <CurrencyView amount={srcAmount} currency={srcCoin} {...{ showIcon, showAmount }} />
      <Icon icon="arrow-right" size={16} color="text500" />
      <CurrencyView
        amount={desAmount ?? 0}
        currency={desCoin}
        showIcon={showIcon}
        showAmount={showAmount && Number(desAmount) > 0}
      />
    </View>
  ),
  'TransactionInfo',
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, flexShrink: 1 },
});
