/*
 * Shows the code of an amount's coin, as plain text or as a button that opens a list of wallets.
 * Which of the two depends on whether the caller passes a handler. The open state of the list is
 * kept here, while the chosen coin belongs to the caller, which hears of it through that handler
 * and passes the new `coin` back in.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { tallTarget } from '@/ui/base/touchTarget';
import { Icon, PlainText } from '@/ui/classic';
import { WalletCoinSelection } from '../wallets';

interface Props {
  coin: string;
  onCoinSelect?(coin: string): void;
}

/** Says which coin an amount is of. Where the form takes others too, it opens the list of the user's wallets. */
export function CoinOfAmount({ coin, onCoinSelect }: Props) {
  const [showCurrencyModal, handleChangeModalStatus] = useState(false);
  const code = <PlainText bold>{displayCurrency(coin)}</PlainText>;
  // Comes after `useState`, so the hook runs on both paths and a field may gain or lose its
  // handler between renders.
  if (!onCoinSelect) return code;
  return (
    <>
      <Pressable
        testID="amount-coin"
        role="button"
        aria-label={`${displayCurrency(coin)}. ${translate('amount_other_coin')}`}
        onPress={() => handleChangeModalStatus(true)}
        style={[tallTarget(20), styles.coin]}
      >
        {code}
        <Icon icon="chevron-down" size={16} color="text500" />
      </Pressable>
      {showCurrencyModal && (
        <WalletCoinSelection
          actionType="history"
          title={translate('amount_other_coin')}
          handleCoinSelect={({ currency }) => {
            // The list is closed here, as it is mounted for as long as this flag is set.
            handleChangeModalStatus(false);
            onCoinSelect(currency);
          }}
          onCoinSelectDialogClose={() => handleChangeModalStatus(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ coin: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
