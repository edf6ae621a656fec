/*
 * Works out which actions a currency has and hands them to DetailActionsView as plain flags. An
 * action needs both a rule that allows it and a page that is built, so a button can't lead
 * nowhere.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAmmPoolStates } from '@/core/market/actions';
import { usePoolStates } from '@/features/swap/quote';
import { isBuilt } from '@/navigation';
import { checkSupplyAllowed, checkSwapAllowed, projectOf } from '../wallets';
import type { Wallet } from './actions';
import { DetailActionsView } from './DetailActionsView';

/** What the currency allows, as far as there is a page for it. */
export function DetailActions({ currency }: Pick<Wallet, 'currency'>) {
  const dispatch = useDispatch();
  // Holds what is known at this render. On a first visit the swap button can turn up late, once
  // the pools requested below have come in.
  const pools = usePoolStates();
  // They tell what can be swapped.
  useEffect(() => void dispatch(fetchAmmPoolStates()), [dispatch]);
  const canSupply = checkSupplyAllowed(currency);
  return (
    <DetailActionsView
      currency={currency}
      projectId={isBuilt('root.artuvo.project') ? projectOf(currency) : undefined}
      isLearnKovraAllowed={currency === 'kovra' && isBuilt('root.mlm')}
      isSwapAllowed={checkSwapAllowed(currency, pools) && isBuilt('root.swapForm')}
      isSupplyAllowed={canSupply && isBuilt('root.lending.forms')}
    />
  );
}
