/*
 * Draws one row of the wallet list from its item and the coin account's hidden frozen balance. A
 * press asks the parent to open the wallet's history, and on wide screens the row carries the
 * action buttons too. The row is memoised, so it is spared a redraw by its parent only while item,
 * onClick and isOpen keep their identity.
 */
import { memo } from 'react';
import { useCoinAccount } from '@/core/accounts';
import { displayCurrency, getCurrencyIcon } from '@/core/amounts';
import { PlainText, useLgScreen } from '@/ui/classic';
import { WalletItemInfo } from '../display/WalletItemInfo';
import { WalletItemView } from '../display/WalletItemView';
import { InListContext } from '../item-actions/ActionButton';
import { WalletItemActionsContainer } from '../item-actions/WalletItemActions';
import type { SideViewPayload, WalletListItem } from '../records';
import { getSpokenName, projectOf } from '../rules';

interface Props {
  item: WalletListItem;
  onClick(choice: SideViewPayload): void;
  /** Its screen is open: beside it, or below it on a narrow screen. */
  isOpen: boolean;
}

/** One wallet. A press opens what moved in it; narrow lists have no room for what can be done with it. */
export const WalletItem = memo(({ item, onClick, isOpen }: Props) => {
  const { currency, currencyType } = item;
  const isWide = useLgScreen();
  // Without an account, or without this field in it, nothing counts as hidden.
  const hidden = useCoinAccount(currency)?.hidden_frozen_balance ?? 0;
  const name = getSpokenName(currency);
  // A currency with a project goes by its spoken name in the title, and the subtitle then stays
  // empty because name and code are equal. For others the title is the displayed code, with the
  // name below it if the two differ.
  const code = projectOf(currency) ? name : displayCurrency(currency);
  // An open row gets no press handler, so pressing it again does not navigate to where the user
  // already is. The buttons are told they stand in a list through the context, and 'history' is
  // given as opened because that is what the row's own press leads to.
  return (
    <WalletItemView
      {...{ currency, currencyType, isOpen }}
      title={code}
      subtitle={
        <PlainText size={13} color="text500">
          {name !== code && name}
        </PlainText>
      }
      iconProps={{ icon: getCurrencyIcon(currency), size: isWide ? 32 : 36 }}
      balanceInfo={
        <WalletItemInfo
          currency={currency}
          balance={item.balance}
          availableBalance={item.availableBalance}
          frozenBalance={item.frozenBalance}
          liabilityBalance={item.liabilityAmount}
          hiddenFromWalletPageBalance={hidden}
        />
      }
      extraInfo={
        isWide && (
          <InListContext value={true}>
            <WalletItemActionsContainer {...{ currency, currencyType, onClick }} opened="history" />
          </InListContext>
        )
      }
      onDetailsClick={isOpen ? undefined : () => onClick({ currency, actionType: 'history', currencyType })}
    />
  );
});
