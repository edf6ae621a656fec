/*
 * Asks for the target and the amount of a withdrawal to an address. The target has three forms: a
 * saved address that matches the form's values, a list of saved ones, or free entry. Which one
 * appears follows from the values and the whitelist setting, so the fields switch views just by
 * writing to the form.
 */
import { useFormikContext } from 'formik';
import { useIsWithdrawalWhitelistEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Card } from '@/ui/kit/Card';
import { Input } from '@/ui/kit/Input';
import { takesTag } from '../../address-check';
import type { WithdrawalValues } from '../form/values';
import { AddressField } from './AddressField';
import { CoinAmountForm } from './CoinAmountForm';
import { NetworkChoice } from './NetworkChoice';
import { OnlySavedAddresses } from './OnlySavedAddresses';
import type { ModeFormProps } from './props';
import { SaveAddress } from './SaveAddress';
import { SavedTarget } from './SavedTarget';
import { findSaved, useSavedAddresses } from './savedAddresses';
import { useFormText } from './useFormText';

/** Coins to an address outside the exchange. */
export function WithdrawalToWalletForm(props: ModeFormProps) {
  const { values } = useFormikContext<WithdrawalValues>();
  // Worked out on each render and not remembered, so a typed address that matches a saved one in
  // tag and network becomes a SavedTarget too. The match is tested before the whitelist; otherwise
  // an address chosen from the list would never replace the list.
  const saved = findSaved(useSavedAddresses(props.coinCurrency), values, props);
  const isWhitelistOn = useIsWithdrawalWhitelistEnabled();
  return (
    <>
      <Card>
        <VerticalLayout itemSpacing="md">
          {saved ? (
            <SavedTarget name={saved.address_name} {...props} />
          ) : isWhitelistOn ? (
            <OnlySavedAddresses {...props} />
          ) : (
            <OtherTarget {...props} />
          )}
        </VerticalLayout>
      </Card>
      <CoinAmountForm {...props} />
    </>
  );
}

/**
 * The tag's hook runs even for coins that take no tag, since hooks cannot be conditional; just the
 * input is left out.
 */
function OtherTarget(props: ModeFormProps) {
  const tag = useFormText('destination_tag', props.faults);
  return (
    <>
      <AddressField {...props} />
      <NetworkChoice {...props} />
      {takesTag(props.coinCurrency) && (
        <Input {...tag} label={translate('destination_tag')} info={translate('saved_address_tag_info')} />
      )}
      {props.withdrawalType === 'withdraw_to_wallet' && <SaveAddress {...props} />}
    </>
  );
}
