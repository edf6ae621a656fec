/*
 * Lays out one loaded fund: the reader's holding, its figures, the possible moves and a link to
 * its rebalance history.
 */
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { RootLink } from '@/ui/shared/RootLink';
import { inCoin } from '../../coin-input';
import { FundFigures } from '../FundFigures';
import { FundItemActions } from '../fund-money';
import type { EarnFund } from '../records';

export function EarnFundDetails({ fund }: { fund: EarnFund }) {
  const isLoggedIn = useIsLoggedIn();
  // The holding is shown to logged in users only. If the servers leave it out, inCoin prints "--",
  // which differs from a known zero, printed as "0".
  const { id, coin_currency: coin, current_user_asset_value } = fund;
  return (
    <>
      {isLoggedIn && (
        <Facts>
          <Fact testID="holding" label={translate('fund_you_have')}>
            {inCoin(current_user_asset_value, coin)}
          </Fact>
        </Facts>
      )}
      <FundFigures fund={fund} />
      <FundItemActions fund={fund} />
      <RootLink isTarget to={{ type: 'root.earnRebalanceHistory', payload: { fundId: id } }}>
        {translate('fund_rebalances')}
      </RootLink>
    </>
  );
}
