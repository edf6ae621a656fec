import { StyleSheet, View } from 'react-native';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import { H3 } from '@/ui/classic/H3';
import { Icon } from '@/ui/classic/Icon';
import { Input } from '@/ui/kit/Input';
import { RootLink } from '@/ui/shared/RootLink';
import type { TradeTab } from '../records';

interface ListHeaderProps {
  tradeStatus: TradeTab;
  hasLink?: boolean;
  /** Told the number that is looked for. */
  onSearchTrade(text: string): void;
}

export function ListHeader({ tradeStatus, hasLink, onSearchTrade }: ListHeaderProps) {
  const title = <H3>{translate(`dashboard_escrow_${tradeStatus}_trades`)}</H3>;
  const search = useDebounce(onSearchTrade, 500);
  if (hasLink)
    return (
      <RootLink to={{ type: 'root.dashboard.escrow.trades', payload: { tradeStatus: 'active' } }}>{title}</RootLink>
    );
  return (
    <View style={styles.row}>
      {title}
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
