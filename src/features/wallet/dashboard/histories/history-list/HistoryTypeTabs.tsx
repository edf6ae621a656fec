/*
 * Shows a tab for each history in types and reports a chosen one together with the wallet's
 * currency. Tabs work with the keys of types, such as 'withdrawal', while selectedType and the
 * labels go by the values, such as 'WITHDRAWAL', so the selected value is turned back into its
 * key. The download props pass through untouched to the menu beside the tabs.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { Tabs } from '@/ui/classic';
import { DownloadMenu, type DownloadMenuProps } from './DownloadMenu';
import {
  HISTORY_TYPE_DEPOSIT,
  HISTORY_TYPE_TRANSACTION,
  HISTORY_TYPE_WITHDRAWAL,
  type HistoryTypes,
} from './historyTypes';

interface Props extends DownloadMenuProps {
  types: HistoryTypes;
  /** The value of the history that is shown. */
  selectedType?: string;
  currency: string;
  onMenuItemClick(choice: { currency: string; historyType: string }): void;
}

const labels: Record<string, TextKey> = {
  [HISTORY_TYPE_DEPOSIT]: 'coin_wallet_deposit',
  [HISTORY_TYPE_WITHDRAWAL]: 'coin_wallet_withdrawal',
  [HISTORY_TYPE_TRANSACTION]: 'changes',
};

/**
 * A type without a label gives an empty text instead of a failed translation.
 */
const labelOf = (type = '') => (labels[type] ? translate(labels[type]) : '');

/** The histories of one wallet. Withdrawals can also be taken away as a file. */
export function HistoryTypeTabs({ types, selectedType, currency, onMenuItemClick, ...download }: Props) {
  // Their order is the order of the tabs.
  const keys = Object.keys(types);
  return (
    <View style={styles.line}>
      <View style={styles.tabs}>
        <Tabs
          items={keys.map(key => ({ value: key, text: labelOf(types[key]) }))}
          value={keys.find(key => types[key] === selectedType)}
          onChange={historyType => onMenuItemClick({ currency, historyType })}
        />
      </View>
      {selectedType === HISTORY_TYPE_WITHDRAWAL && download.onRequestDownloadWithdrawals && (
        <DownloadMenu {...download} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tabs: { flex: 1 },
});
