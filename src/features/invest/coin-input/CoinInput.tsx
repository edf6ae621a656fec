import { StyleSheet, View } from 'react-native';
import { type Amount, displayCurrency } from '@/core/amounts';
import { SimpleCoinAmount } from '@/features/wallet/dashboard/amount-input';
import { beforeValue, translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { digitsOf } from './digitsOf';

export interface CoinInputProps {
  name: string;
  label: string;
  /** As it was typed. */
  amount?: Amount;
  currency: string;
  helperText?: string;
  error?: string;
  /** Without it the amount is only shown: it follows from another one. */
  onChange?(text: string): void;
  onBlur?: () => void;
  /** Another coin is wanted; without it, there is only this one. */
  onToggleAssetDialog?: () => void;
}

export const CoinInput = ({
  name,
  label,
  amount,
  currency,
  helperText,
  error,
  onChange,
  onBlur,
  onToggleAssetDialog,
}: CoinInputProps) => (
  <View style={styles.field}>
    <View style={[styles.row, !!error && styles.centred]}>
      <View style={styles.amount}>
        <SimpleCoinAmount
          id={name}
          name={name}
          inputTestID={name}
          size="lg"
          label={label}
          hideCurrency
          value={amount}
          coinCurrency={currency}
          maxPrecisions={digitsOf(currency)}
          disabled={!onChange}
          hasError={!!error}
          message={error}
          onBlur={onBlur}
          onChange={({ target }) => onChange?.(String(target.value))}
        />
      </View>
      <Button
        testID={`${name}-coin`}
        type="light"
        disabled={!onToggleAssetDialog}
        accessibilityLabel={`${beforeValue(label)}${displayCurrency(currency)}. ${translate('lending_other_coin')}`}
        title={
          <CoinIconWithText icon={currency} size={24}>
            <VText bold>{displayCurrency(currency)}</VText>
          </CoinIconWithText>
        }
        right={onToggleAssetDialog && <Icon name="chevron-down" size={16} />}
        onPress={onToggleAssetDialog}
        style={[styles.coin, !!error && styles.besideError]}
      />
    </View>
    {helperText && (
      <VText type="l4" color="text600">
        {helperText}
      </VText>
    )}
  </View>
);

const styles = StyleSheet.create({
  field: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  centred: { alignItems: 'center' },
  amount: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  // Two fields below each other end at the same line, whatever their coins are called.
  coin: { minWidth: 140, marginLeft: isNativeApp ? 8 : 0 },
  // The line below the field counts too: the button stays beside what is typed.
  besideError: { marginBottom: 6 },
});
