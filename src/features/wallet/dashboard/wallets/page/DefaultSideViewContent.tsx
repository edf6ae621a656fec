import { useSelector } from 'react-redux';
import { selectBalancesState } from '@/core/accounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Card } from '@/ui/classic';
import { EmptyBox } from '@/ui/kit';
import { Skeleton } from '@/ui/shared';
import { marketOf } from '../display/marketOf';
import { useFirstWallet } from '../rules';
import { CurrencyScreen } from './CurrencyScreen';

/** Until a wallet is chosen: the first one, or how to get something into one. */
export function DefaultSideViewContent() {
  const stateGo = useStateGo();
  const state = useSelector(selectBalancesState);
  const first = useFirstWallet();
  if (state === 'loading') return <Skeleton />;
  if (first) return <CurrencyScreen choice={{ ...first, actionType: 'history' }} />;
  // The balances that are missing may not be empty.
  if (state === 'partial') return null;
  return (
    <Card>
      <EmptyBox
        title={translate('wallet_nothing_yet')}
        btnTitle={translate('wallet_buy_first')}
        onPress={() => stateGo(marketOf('buy'))}
      />
    </Card>
  );
}
