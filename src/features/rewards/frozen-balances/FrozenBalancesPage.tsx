import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency, toLowerCase } from '@/core/amounts';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { VText } from '@/ui/kit/VText';
import { FrozenList } from './FrozenList';
import { useLoadFrozenBalances } from './useLoadFrozenBalances';
import { useWaitingRewards } from './useWaitingRewards';

/** Why part of a balance can't be used now, and what frees it. */
export function FrozenBalancesPage({ match: { params } }: Pick<PageProps, 'match'>) {
  const currency = toLowerCase(params.coinCurrency);
  const { frozenBalances, error, load } = useLoadFrozenBalances(currency);
  const waiting = useWaitingRewards(currency);
  const title = translate('frozen_title', { coin: displayCurrency(currency) });
  useEffect(() => void setTranslated(title), [title]);
  return (
    <ContainerCompact>
      <View style={styles.page}>
        {!isNativeApp && <Head title={title} />}
        <VText color="text600">{translate('frozen_explanation')}</VText>
        <FrozenList {...{ currency, frozenBalances, error }} {...waiting} loaded={frozenBalances} onReload={load} />
      </View>
    </ContainerCompact>
  );
}

/** On phones the title stands in the header. */
const Head = ({ title }: { title: string }) => (
  <>
    <HeaderBackButton />
    <VText type="h3" heading={1}>
      {title}
    </VText>
  </>
);

const styles = StyleSheet.create({ page: { gap: 12, paddingVertical: 16 } });
