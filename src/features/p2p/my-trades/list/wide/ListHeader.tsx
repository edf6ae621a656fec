/*
 * Heads the wide list, either with a title that links to the page of all trades or with a title
 * and a search field. What is typed goes to onSearchTrade after a pause.
 */
import { StyleSheet, View } from 'react-native';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import { H3 } from '@/ui/classic/H3';
import { Icon } from '@/ui/classic/Icon';
import { Input } from '@/ui/kit/Input';
import { TitleWithLink } from '@/ui/shared/TitleWithLink';
import type { TradeTab } from '../records';

interface ListHeaderProps {
  /**
   * Part of the translation key, so a new tab needs its own dashboard_escrow_…_trades text.
   */
  tradeStatus: TradeTab;
  hasLink?: boolean;
  /** Told the number that is looked for. */
  onSearchTrade(text: string): void;
}

export function ListHeader({ tradeStatus, hasLink, onSearchTrade }: ListHeaderProps) {
  // Half a second without typing before the text is passed on, so not every letter becomes a
  // request. The hook stands above the early return because hooks must run in the same order at
  // each render.
  const search = useDebounce(onSearchTrade, 500);
  if (hasLink)
    return (
      <TitleWithLink
        title={translate(`dashboard_escrow_${tradeStatus}_trades`)}
        to={{ type: 'root.dashboard.escrow.trades', payload: { tradeStatus: 'active' } }}
      />
    );
  return (
    <View style={styles.row}>
      <H3>{translate(`dashboard_escrow_${tradeStatus}_trades`)}</H3>
      <View style={styles.field}>
        <Input
          key={tradeStatus}
          left={<Icon icon="search" size={18} color="text500" />}
          placeholder={translate('reference')}
          accessibilityLabel={translate('reference')}
          onChangeText={search}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  field: { width: 200 },
});
