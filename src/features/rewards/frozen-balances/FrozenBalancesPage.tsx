/*
 * Gathers what is locked in the currency named by the route and hands it to the list. One hook
 * gives the frozen balances, their error and a way to load them again; the other gives the rewards
 * and the bonus that are still waited for.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, toLowerCase } from '@/core/amounts';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { VText } from '@/ui/kit/VText';
import { FrozenList } from './FrozenList';
import { useLoadFrozenBalances } from './useLoadFrozenBalances';
import { useWaitingRewards } from './useWaitingRewards';

/** Why part of a balance can't be used now, and what frees it. */
export function FrozenBalancesPage({ match: { params } }: Pick<PageProps, 'match'>) {
  // Both hooks and the list get the lower-case code, however the address spells it.
  const currency = toLowerCase(params.coinCurrency);
  const { frozenBalances, error, load } = useLoadFrozenBalances(currency);
  // The list's loaded prop is the frozen balances alone, so it doesn't wait for these.
  const waiting = useWaitingRewards(currency);
  const title = translate('frozen_title', { coin: displayCurrency(currency) });
  return (
    <ContainerCompact>
      <PageHead title={title} back="previous" />
      <View style={styles.page}>
        <VText color="text600">{translate('frozen_explanation')}</VText>
        <FrozenList {...{ currency, frozenBalances, error }} {...waiting} loaded={frozenBalances} onReload={load} />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
