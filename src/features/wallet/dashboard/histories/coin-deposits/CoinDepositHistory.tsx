import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { pagedHistory } from '../history-list/pagedHistory';
import { CoinDepositItem } from './CoinDepositItem';
import type { Wanted } from './slice';
import { useCoinDeposits } from './useCoinDeposits';

const DepositPages = pagedHistory<number>(4);

/** What has reached a wallet or one address, from the moment that the network knows of it. */
export const CoinDepositHistory = ({ coinCurrency, address }: Wanted) =>
  address ? <AddressDeposits {...{ coinCurrency, address }} /> : <WalletDeposits coinCurrency={coinCurrency} />;

function WalletDeposits({ coinCurrency }: Wanted) {
  const { depositIds, meta, loading, error, load } = useCoinDeposits({ coinCurrency });
  return (
    <DepositPages
      currency={coinCurrency}
      items={depositIds}
      emptyMessageKey="no_deposits"
      renderItem={id => <CoinDepositItem depositId={id} />}
      meta={meta}
      isLoading={loading}
      failure={error}
      onLoad={load}
    />
  );
}

/** Part of another page: as long as there is nothing, it is not there. */
function AddressDeposits({ coinCurrency, address }: Wanted) {
  const { depositIds, load } = useCoinDeposits({ coinCurrency, address });
  useEffect(() => load({}), [coinCurrency, address]);
  if (depositIds.length === 0) return null;
  return (
    <View testID="list-coin-deposits" style={styles.list}>
      {depositIds.map(id => (
        <CoinDepositItem key={id} depositId={id} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { marginHorizontal: -16 } });
