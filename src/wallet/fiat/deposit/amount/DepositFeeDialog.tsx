/*
 * An info icon that opens a dialog with the deposit fees for one currency. The tiers come from the
 * server environment, looked up by the country that belongs to the currency, and each becomes one
 * line of text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Amount, formatFiatAmount, invalidAmount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { Icon } from '@/ui/components/Icon';
import { VText } from '@/ui/kit/VText';
import { countryOfDeposit } from './depositFee';

/** Tells what deposits of each size cost. */
export function DepositFeeDialog({ currency }: { currency: string }) {
  const [isOpened, setOpened] = useState(false);
  // Serves both closing and confirming: the dialog only informs, so its single button has nothing
  // else to do.
  const close = () => setOpened(false);
  return (
    <>
      <Icon
        testID="fee-deposit-info-icon"
        icon="info"
        size={14}
        color="secondary-light"
        accessibilityLabel={translate('fee_details')}
        onClick={() => setOpened(true)}
      />
      <ConfirmDialog
        modalSize="md"
        title={translate('fee_details')}
        isOpened={isOpened}
        onClose={close}
        onConfirm={close}
        confirmText={translate('close')}
        hideCancelButton
        buttonsAlignedRight
        body={<FeeTiers currency={currency} />}
      />
    </>
  );
}

function FeeTiers({ currency }: { currency: string }) {
  // No fee table, or none for this country, gives an empty list: the dialog still opens, but
  // without lines. Each tier's `from` is also its key, so it must be unique within a country.
  const tiers = useServerEnv('deposit_fee_by_country')?.[countryOfDeposit(currency)] ?? [];
  // Formats limits and fees alike in the deposit's currency. A tier whose `to` is no valid amount
  // is open-ended and is worded as "and more", without an upper limit.
  const money = (amount: Amount) => formatFiatAmount(amount, currency, { unitFormat: 'unit' });
  return (
    <View style={styles.tiers}>
      {tiers.map(({ from, to, fee }) => (
        <VText key={from}>
          {invalidAmount(to)
            ? translate('fee_limit_and_more', { from: money(from), fee: money(fee) })
            : translate('fee_limit', { from: money(from), to: money(to), fee: money(fee) })}
        </VText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ tiers: { gap: 12 } });
