import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { ContainerCompact } from '@/ui/classic';
import { LoadFailed, Skeleton } from '@/ui/shared';
import { fetchCoinsListInfo } from './actions';
import { CoinInfoSelection } from './CoinInfoSelection';
import { selectCoinsListInfoError, useCoinsListInfo } from './slice';

/** The coins of the exchange. */
export function CoinInfoView() {
  const dispatch = useDispatch();
  const load = () => void dispatch(fetchCoinsListInfo());
  useEffect(load, []);
  const error = useSelector(selectCoinsListInfoError);
  const hasCoins = useCoinsListInfo().length > 0;
  return (
    <ContainerCompact>
      <View style={{ paddingVertical: 24 }}>
        {error && <LoadFailed message={error} onReload={load} isPart={hasCoins} />}
        {hasCoins && <CoinInfoSelection testID="coins-list-info" title={translate('swap_to')} />}
        {!hasCoins && !error && <Skeleton rows={8} />}
      </View>
    </ContainerCompact>
  );
}
