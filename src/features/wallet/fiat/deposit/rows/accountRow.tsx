/*
 * Turns one name from a deposit into a row with a title, what is shown and what is copied. Shown
 * and copied values are kept apart, because people read formatted text while a banking app needs
 * the bare value. The flag for the newer layout changes only the looks: hints, colours and the
 * badge.
 */
import { StyleSheet, View } from 'react-native';
import { formatFiatAmount, parseFloatAmount, toUpperCase } from '@/core/amounts';
import { fieldLabel, getBankInfoByCurrencyAndName } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import { Bubble } from '@/ui/classic/Bubble';
import { VText } from '@/ui/kit/VText';
import type { DetailsRow } from '../payment/detailsRow';
import type { FiatDeposit } from '../records';
import { AccountNumber } from './AccountNumber';

/** One line of a transfer; nothing for a message that it does not need. */
export function accountRow(name: string, deposit: FiatDeposit, isP2pV2Published: boolean): DetailsRow | undefined {
  const { currency, fiat_amount, memo } = deposit;
  // The amount and the message aren't looked up here; their rows read them from the deposit
  // itself.
  const value = deposit.fiat_deposit_details?.[name] ?? '';
  // Plain small text in the newer layout, a bubble under the value in the older one.
  const hint = (words: string) =>
    isP2pV2Published ? (
      <VText type="l5" color="text500" title={words} />
    ) : (
      <View style={styles.pointingUp}>
        <Bubble testID={name}>{words}</Bubble>
      </View>
    );

  switch (name) {
    case 'bank_account_number':
      return {
        title: translate('bank_account_number'),
        data: <AccountNumber number={value} isCertified={!isP2pV2Published} />,
        copiable: true,
        copyOptions: { value, name },
        extraComponent: (
          <VText
            type={isP2pV2Published ? 'l5' : 'l2'}
            color="text500"
            title={translate('account_managed_by_vantorix')}
          />
        ),
      };
    case 'fiat_deposit_amount': {
      // For "2000000.00" the grouped text is shown, but the clipboard gets "2000000", with neither
      // separators nor idle decimals.
      const formattedValue = formatFiatAmount(fiat_amount, currency);
      return {
        title: translate('fiat_deposit_amount'),
        data: <VText bold>{`${formattedValue} ${toUpperCase(currency)}`}</VText>,
        dataCustomProps: isP2pV2Published ? undefined : { color: 'success' },
        copiable: true,
        copyOptions: { value: `${parseFloatAmount(fiat_amount)}`, name: 'fiat_amount', currency, formattedValue },
        extraComponent: hint(translate('amount_must_be_exact')),
      };
    }
    case 'fiat_deposit_memo':
      // Null, missing and "" all mean that no message is needed. Callers have to expect undefined
      // among their rows.
      if (!memo) return undefined;
      return {
        title: translate('fiat_deposit_memo'),
        data: memo,
        copiable: true,
        copyOptions: { value: memo, name: 'banking_memo' },
        extraComponent: hint(translate('transfer_with_this_content')),
        standsOut: true,
      };
    case 'bank_name':
      return {
        title: translate('bank_name'),
        data: getBankInfoByCurrencyAndName(currency, value)?.custom_name ?? value,
        copiable: true,
        copyOptions: { value, name, disabled: true },
      };
    // Covers details that have no case of their own, so a new field from the server still gets a
    // row.
    default:
      return { title: fieldLabel(name), data: value, copiable: true, copyOptions: { value, name } };
  }
}

const styles = StyleSheet.create({ pointingUp: { marginTop: 8 } });
