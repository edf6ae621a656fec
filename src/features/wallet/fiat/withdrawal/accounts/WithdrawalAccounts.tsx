/*
 * Joins the stored account list, the button that adds to it and the dialog that saves a new
 * account. Loading, deleting and opening the dialog go out as actions, and their results come back
 * through the store. The choice itself is not stored here: it is passed to the parent through
 * `selectAccount`, whether the user pressed a card or a new account is chosen for them.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Amount } from '@/core/amounts';
import { useUpdate } from '@/core/hooks';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { type GrowingList, withLoadMore } from '@/ui/shared/withLoadMore';
import type { FiatWithdrawalDetail } from '../records';
import { AccountList, type AccountListProps } from './AccountList';
import { type AccountKind, deleteFiatWithdrawalDetails, fetchAccountList } from './actions';
import { BankCreateButton } from './BankCreateButton';
import { forceAutoSelectBankIfPossibleComplete, openCreateDialog } from './dialog/actions';
import { CreateAccountDialog } from './dialog/CreateAccountDialog';
import { fiatWithdrawalCreateAccountDialog } from './dialog/slice';
import { selectAccountsFor } from './slice';

/**
 * Made once, outside the component: made during a render it would be a new component type each
 * time, and React would mount the whole list anew.
 */
const AccountListWithLoadMore = withLoadMore({ testID: 'load-more-accounts' })<AccountListProps & GrowingList>(
  AccountList,
);

interface WithdrawalAccountsProps
  extends AccountKind,
    Pick<AccountListProps, 'selectedAccount' | 'estimatedFiatWithdrawalDurations'> {
  /** What is to be withdrawn, if that was typed already. */
  fiatAmount?: Amount;
  selectAccount(account: FiatWithdrawalDetail): void;
}

/** The user's own accounts, of which one is chosen, and the way to add another. */
export function WithdrawalAccounts({ fiatAmount, selectAccount, ...list }: WithdrawalAccountsProps) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { currency, withdrawalType } = list;
  // The dialog and the requests get the same pair, so an account is saved for the kind that is on
  // show.
  const kind = { currency, withdrawalType };
  // While the store holds another currency this yields the empty initial list, with the dialog
  // closed. It returns existing objects and builds none, so a new selector on each render causes
  // no further renders.
  const { fiatWithdrawalDetails: accounts, ...state } = useSelector(selectAccountsFor(kind));
  const { forceAutoSelectBankIfPossible } = useSelector(fiatWithdrawalCreateAccountDialog.select);
  // Page 1 replaces the list, so it also serves as a refresh; page 2 and later ones are added to
  // it.
  const load = ({ page }: { page: number }) => void dispatch(fetchAccountList({ ...kind, page, initial: page === 1 }));

  // An account can be confirmed on another page, or another device.
  const isInFront = useContext(FocusedContext);
  useUpdate(() => {
    // Runs on coming to the front and not on leaving it; pages loaded further down give way to the
    // first one.
    if (isInFront) load({ page: 1 });
  }, [isInFront]);
  useEffect(() => {
    // Needs both the request and the account in the list. If the account is not there yet, the
    // request stays open and this runs again when the list changes.
    const created = forceAutoSelectBankIfPossible && accounts.find(({ id }) => id === state.createdAccountId);
    if (!created) return;
    selectAccount(created);
    // Ends the request; otherwise the next reload would choose this account again, over what the
    // user has picked since.
    dispatch(forceAutoSelectBankIfPossibleComplete());
  }, [forceAutoSelectBankIfPossible, accounts]);

  const handleSelect = (account: FiatWithdrawalDetail) => {
    // An unconfirmed account never reaches the parent as the chosen one. The amount travels along
    // to the confirmation.
    if (account.status !== 'unconfirmed') return selectAccount(account);
    const payload = { id: account.action_confirmation_id, fiatAmount, withdrawalType };
    stateGo({ type: 'root.actionConfirmationConfirm', payload });
  };
  return (
    <View style={styles.accounts}>
      <AccountListWithLoadMore
        {...list}
        accounts={accounts}
        meta={state.meta}
        loading={state.fetching}
        error={state.fetchError ? translate('fetching_data_error') : null}
        loadMoreText={translate('fiat_withdrawal_more_accounts')}
        onLoad={load}
        handleSelect={handleSelect}
        handleDelete={what => void dispatch(deleteFiatWithdrawalDetails(what))}
      />
      <BankCreateButton onClick={() => dispatch(openCreateDialog())} />
      <CreateAccountDialog {...kind} isOpened={state.createAccountDialogOpen} fiatAmount={fiatAmount} />
    </View>
  );
}

const styles = StyleSheet.create({ accounts: { gap: 12 } });
