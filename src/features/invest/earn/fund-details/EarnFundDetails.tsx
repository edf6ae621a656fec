import { useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { RootLink } from '@/ui/shared/RootLink';
import { inCoin } from '../../coin-input';
import { FundFigures } from '../FundFigures';
import { FundItemActions } from '../fund-money';
import type { EarnFund } from '../records';

export function EarnFundDetails({ fund }: { fund: EarnFund }) {
  const isLoggedIn = useIsLoggedIn();
  const { id, name, coin_currency: coin, current_user_asset_value } = fund;
  useEffect(() => void setTranslated(name), [name]);
  return (
    <>
      {/* The phone's header says it already. */}
      {!isNativeApp && (
        <CoinIconWithText icon={coin} size={32}>
          <VText heading={1} type="h4">
            {name}
          </VText>
        </CoinIconWithText>
      )}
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
