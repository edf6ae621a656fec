/*
 * Draws the buttons for what a wallet allows and sends a press on as a stateGo action. It decides
 * nothing about permission: the flags and the project id come in as props, and a button whose prop
 * is false or missing is left out rather than greyed.
 */
import { useStateGo } from '@/core/location';
import { DEFAULT_DESTINATION_COIN, regenerateDestinationCoinIfConflict } from '@/features/swap/quote';
import { translate, withSpace } from '@/i18n';
import { useCheckIsOperationDisabled, WayButton, Ways } from '../wallets';

interface Props {
  currency: string;
  /** Of an NFT: where it is bought and sold. */
  projectId?: string;
  isLearnKovraAllowed: boolean;
  isSwapAllowed: boolean;
  isSupplyAllowed: boolean;
}

/** Nothing where nothing is allowed. */
export function DetailActionsView({ currency, projectId, ...allowed }: Props) {
  const stateGo = useStateGo();
  // Both hooks stay above the early return, since React needs the same hooks on each render. Swap
  // is greyed when 'swap' and 'amm' are both disabled for the currency; one of them open keeps it
  // pressable.
  const isDisabled = useCheckIsOperationDisabled();
  const { isLearnKovraAllowed, isSwapAllowed, isSupplyAllowed } = allowed;
  // The rest object holds just the three flags, so another boolean prop would join this check by
  // itself. An empty projectId counts as none.
  if (!projectId && !Object.values(allowed).includes(true)) return null;
  // Lets the form open with both sides filled: from btc the destination is usdt.
  const destinationCurrency = regenerateDestinationCoinIfConflict(currency, DEFAULT_DESTINATION_COIN);
  const swap = { type: 'root.swapForm', payload: { mode: 'swap', currency, destinationCurrency } };
  return (
    <Ways>
      {projectId && (
        <WayButton
          testID="detail-project"
          icon="artuvo"
          title={translate('coin_detail_project')}
          onPress={() => stateGo({ type: 'root.artuvo.project', payload: { id: projectId } })}
        />
      )}
      {isLearnKovraAllowed && (
        <WayButton
          testID="detail-learn-kovra"
          icon="reward"
          title={`${withSpace(translate('coin_detail_learn_and_earn'))}KOVRA`}
          onPress={() => stateGo({ type: 'root.mlm', payload: { group: 'learn-and-earn' } })}
        />
      )}
      {isSwapAllowed && (
        <WayButton
          testID={`detail-swap-${currency}`}
          icon="swap"
          title={translate('dashboard_swap')}
          disabled={isDisabled('swap', currency) && isDisabled('amm', currency)}
          onPress={() => stateGo(swap)}
        />
      )}
      {isSupplyAllowed && (
        <WayButton
          testID={`detail-supply-${currency}`}
          icon="lending"
          title={translate('supply')}
          onPress={() => stateGo({ type: 'root.lending.forms', payload: { currency }, query: { type: 'supply' } })}
        />
      )}
    </Ways>
  );
}
