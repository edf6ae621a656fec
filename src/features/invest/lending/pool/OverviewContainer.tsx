/*
 * Works out the pool's totals from the reserves map and passes them to AssetsOverview, together
 * with the navigation to the user's assets.
 */
import { useRatesMoment } from '@/core/accounts';
import { add } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { useStateGo } from '@/core/location';
import { useLendingAssetListMap } from '..';
import { calculateTotalBorrow, calculateTVL, priceInUsdt } from '../maths';
import { AssetsOverview } from './AssetsOverview';

/** The pool in four figures, and the way to what somebody has there. */
export function OverviewContainer() {
  const stateGo = useStateGo();
  const reserves = useLendingAssetListMap();
  useRatesMoment();
  // An empty map must not count as priced: every is true for an empty array, hence the length
  // check in hasPrices.
  const coins = Object.keys(reserves);
  // Shown as what is available; adding what is lent out gives the supply, so 300 and 700 make
  // 1000.
  const tvl = calculateTVL(reserves);
  const totalBorrow = calculateTotalBorrow(reserves);
  return (
    <AssetsOverview
      tvl={tvl}
      totalBorrow={totalBorrow}
      supplyValue={add(tvl, totalBorrow)}
      hasPrices={coins.length > 0 && coins.every(priceInUsdt)}
      totalAssets={coins.length}
      onGoToMyAsset={() => {
        stateGo({ type: 'root.lending.my-assets' });
        sendEventLog('view_overview_asset');
      }}
    />
  );
}
