/*
 * Checks which wallets the dialog offers for each purpose, in which order, and which of them can
 * be chosen. `open` sets the market up, draws the dialog and then fills the store; `offered` reads
 * the rows back as currency codes in the order drawn.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { accountsFeature } from '@/core/accounts';
import { assignNewAccount } from '@/core/accounts/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { coinAccount, fiatAccount, openWalletMarket } from '@/testing/wallet';
import { type ActionType, WalletCoinSelection } from './WalletCoinSelection';

function open(actionType: ActionType) {
  // eth is both delisted and depositable, so its absence shows that delisting wins. kovra is not
  // among the depositable coins and therefore turns up in the history alone, although there is
  // money in it.
  openWalletMarket({ delisted_coins: ['eth'], depositable_and_withdrawable_coins: ['btc', 'eth', 'vndk'] });
  const select = jest.fn();
  const dialog = (
    <WalletCoinSelection
      actionType={actionType}
      title="Choose"
      handleCoinSelect={select}
      onCoinSelectDialogClose={() => {}}
    />
  );
  const { store } = renderApp(dialog, sessionFeature, accountsFeature);
  // The accounts arrive after the first drawing; `act` makes sure that the dialog has taken them
  // in before anything is checked.
  act(() => {
    store.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
    store.dispatch(assignNewAccount({ account: fiatAccount('5') }));
    store.dispatch(assignNewAccount({ account: coinAccount('kovra', '5') }));
  });
  return select;
}
/**
 * Each logo has the test ID "coin-item", which the first pattern finds too; the second one drops
 * it and turns "btc-item" into "btc". What does not match gives an empty array, which `flatMap`
 * removes.
 */
const offered = () =>
  screen.getAllByTestId(/-item$/).flatMap(one => /^(?!coin)(\w+)-item$/.exec(one.props.testID)?.[1] ?? []);

test.each<[ActionType, string[]]>([
  ['deposit', ['vnd', 'btc']],
  ['history', ['vnd', 'btc', 'vndk', 'kovra']],
])('for "%s" one can choose %j: what the exchange gave up is never among them', (action, expected) => {
  open(action);
  expect(offered()).toEqual(expected);
});

test('money is found by its name, and chosen', () => {
  const select = open('history');
  fireEvent.changeText(screen.getByRole('searchbox'), 'Dong');
  expect(offered()).toEqual(['vnd']);
  fireEvent.press(screen.getByText('Vietnamese dong'));
  expect(select).toHaveBeenCalledWith({ currency: 'vnd', currencyType: 'fiat' });
});

test('what there is stands first where something is to be withdrawn, and nothing else can be chosen', () => {
  const select = open('withdraw');
  expect(offered()).toEqual(['vnd', 'btc']);
  expect(screen.getByText('5 VND')).toBeOnTheScreen();
  // There is no bitcoin to withdraw, so its row has no press handler and `select` is not reached.
  fireEvent.press(screen.getByText('Bitcoin'));
  expect(select).not.toHaveBeenCalled();
});
