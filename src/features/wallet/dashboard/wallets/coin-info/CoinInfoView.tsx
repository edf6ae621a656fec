/*
 * Asks for the coins when the page opens and draws what the store then holds: the list, a failure
 * or a skeleton. The request goes out as an action, the routine answers it, and the two selectors
 * bring the result back here.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic';
import { LoadFailed, Skeleton } from '@/ui/shared';
import { fetchCoinsListInfo } from './actions';
import { CoinInfoSelection } from './CoinInfoSelection';
import { selectCoinsListInfoError, useCoinsListInfo } from './slice';

/** The coins of the exchange. */
export function CoinInfoView() {
  const dispatch = useDispatch();
  // Also serves as the effect, which may return nothing but a cleanup function; `void` therefore
  // drops what `dispatch` returns.
  const load = () => void dispatch(fetchCoinsListInfo());
  useEffect(load, []);
  const error = useSelector(selectCoinsListInfoError);
  // Coins from an earlier load stay on the page when a later one fails, so the error and the list
  // can stand together.
  const hasCoins = useCoinsListInfo().length > 0;
  return (
    <ContainerCompact>
      <PageHead title={translate('swap_to')} />
      {error && <LoadFailed message={error} onReload={load} isPart={hasCoins} />}
      {hasCoins && <CoinInfoSelection testID="coins-list-info" />}
      {!hasCoins && !error && <Skeleton rows={8} />}
    </ContainerCompact>
  );
}
