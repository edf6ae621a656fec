/*
 * Shows how the offer is paid and lets the user change it in a bottom sheet. While the sheet is
 * open the choice is a local draft, which starts as a copy of the form's value and reaches the
 * form only by the confirming button. Removing an item outside the sheet changes the form at once.
 * Both ways end in the same function, which also clears the account when the kind of payment
 * changes.
 */
import { useState } from 'react';
import { pmTranslate, translate } from '@/i18n';
import { useSheet } from '@/ui/base/modal/useSheet';
import { Radio } from '@/ui/classic/Radio';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Button } from '@/ui/kit/Button';
import { KitField } from '@/ui/kit/KitField';
import { type ChosenPayment, useCreateEditOffer } from '../form';
import { DisplayInlineSelectedItem } from './DisplayInlineSelectedItem';
import { MultipleItemSelection } from './MultipleItemSelection';
import { paymentMethodGroups } from './paymentMethodGroups';
import { useSubOptions } from './useSubOptions';

/** A kind of payment alone says nothing yet: these hold what is paid by. */
const MISSING = {
  local_bank: { choose: 'offer_choose_banks', fault: 'offer_bank_missing' },
  gift_card: { choose: 'offer_choose_gift_cards', fault: 'offer_gift_card_missing' },
  payment_service: { choose: 'offer_choose_services', fault: 'offer_service_missing' },
  vantorix_wallet: undefined,
} as const;

/** How the offer is paid. */
export function PaymentMethodSelection({ countryCode }: { countryCode: string }) {
  const { offerType, withFiatValue, paymentMethod, updateKey, touched } = useCreateEditOffer();
  const { groups, options, needsOption } = useSubOptions(countryCode);
  /** While the sheet is open, what is ticked there. */
  const [draft, setDraft] = useState<ChosenPayment>();
  // Compares with the group still in the form, so it has to run before that is replaced. Taking
  // one bank off the list keeps the account; going from local_bank to gift_card empties it.
  const choose = (next: ChosenPayment) => {
    // An account belongs to the way in which it is paid to.
    if (next.group !== paymentMethod.group) updateKey('paymentAccount', {});
    updateKey('paymentMethod', next);
  };
  const nameOf = (method: string) => pmTranslate({ method, currency: withFiatValue, withoutCurrency: true });
  // Holds the two text keys only if a needed option is absent. A buyer with local_bank and no
  // banks gets offer_choose_banks and offer_bank_missing; a seller gets false, as needsOption is
  // false there.
  const missing =
    needsOption(paymentMethod.group) && paymentMethod.options.length === 0 && MISSING[paymentMethod.group];
  // Setting the draft is also what opens the sheet, and clearing it closes the sheet.
  const open = () => setDraft(paymentMethod);
  const sheet = useSheet(draft !== undefined);
  return (
    <KitField
      label={translate('payment_method')}
      error={missing && touched.payment_details && translate(missing.fault)}
    >
      <DisplayInlineSelectedItem
        name={paymentMethodGroups.find(({ value }) => value === paymentMethod.group)?.label() ?? ''}
        nameOf={nameOf}
        items={needsOption(paymentMethod.group) ? paymentMethod.options : []}
        onRemove={item =>
          choose({ ...paymentMethod, options: paymentMethod.options.filter(option => option !== item) })
        }
        onChange={open}
      >
        {missing && (
          <Button
            testID="choose-payment-options"
            type="light"
            size="small"
            title={translate(missing.choose)}
            onPress={open}
          />
        )}
      </DisplayInlineSelectedItem>
      <BottomSheet
        ref={sheet}
        testID="payment-method-dialog"
        title={translate(offerType === 'sell' ? 'offer_you_are_paid_by' : 'offer_you_pay_by')}
        onClose={() => setDraft(undefined)}
        actionButtons={[
          {
            testID: 'choose-payment-method',
            title: translate('ui_done'),
            disabled: draft && needsOption(draft.group) && draft.options.length === 0,
            // The draft is copied to the form first and cleared after; onClose clears it without
            // copying, so closing discards the ticks.
            onPress: () => {
              if (draft) choose(draft);
              setDraft(undefined);
            },
          },
        ]}
      >
        {groups.map(({ value: group, label }) => {
          // A press on the kind that is already selected is ignored, as it would empty the options
          // ticked under it. Another kind starts with none.
          const isSelected = draft?.group === group;
          return [
            <Radio
              key={group}
              value={group}
              size={16}
              label={label()}
              selected={isSelected}
              onClick={() => !isSelected && setDraft({ group, options: [] })}
            />,
            isSelected && options[group].length > 0 && (
              <MultipleItemSelection
                key={`${group} options`}
                options={options[group]}
                nameOf={nameOf}
                selected={draft.options}
                onChange={selected => setDraft({ group, options: selected })}
              />
            ),
          ];
        })}
      </BottomSheet>
    </KitField>
  );
}
