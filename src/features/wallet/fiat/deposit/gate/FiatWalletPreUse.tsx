/*
 * Turns an obstacle that the caller has found into the screen shown in place of a fiat wallet: a
 * loading sign, one of two refusals, or the verification that can clear it.
 */
import { useDispatch } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { getCurrentCountryName } from '@/core/env';
import { Loading } from '@/ui/classic/Loading';
import { requestAuthReload } from '../../../dashboard/wallets/actions';
import { FiatUnsupported, UnableToUse } from './refusals';
import type { Obstacle } from './useObstacle';
import { VerifyToUse } from './VerifyToUse';

interface FiatWalletPreUseProps {
  /** Lower case. */
  currency: string;
  obstacle: Obstacle;
}

/** What stands before somebody's wallet for a country's money until they may use it. */
export function FiatWalletPreUse({ currency, obstacle }: FiatWalletPreUseProps) {
  const dispatch = useDispatch();
  // The cases cover the whole Obstacle union; a new member needs its own case, or nothing is
  // returned for it.
  switch (obstacle) {
    case 'requesting':
      return <Loading />;
    case 'unsupported':
      return <FiatUnsupported country={getCurrentCountryName()} currency={displayCurrency(currency)} />;
    case 'closed':
      return <UnableToUse currency={currency} />;
    case 'verification':
      // Being verified only dispatches a request here. This screen stays until the caller passes
      // another obstacle or stops rendering it.
      return <VerifyToUse currency={currency} onAccountVerified={() => void dispatch(requestAuthReload())} />;
  }
}
