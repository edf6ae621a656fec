import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { fieldLabel } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import { Dropdown } from '@/ui/kit/Dropdown';
import { Input } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';
import { selectBankNames } from '../local-bank';
import { loadBanks } from '../local-bank/actions';
import { QrInput } from './QrInput';
import type { HolderLookup } from './useAccountHolder';

type Details = Record<string, string | undefined>;

export interface AccountFieldsProps {
  /** By the servers' names: see `accountFieldsOf`. */
  fields: string[];
  countryCode: string;
  values: Details;
  /** What is wrong, once it is to be seen. */
  errors: Details;
  onChange(field: string, value: string): void;
  onLeave?(field: string): void;
  /** Whether the bank is being asked for the name. */
  lookup?: HolderLookup;
  disabled?: boolean;
  /** As tall as the fields around them. */
  size?: 'md' | 'lg';
  /** Instead of every bank of the country and every kind of card. */
  choices?: Record<string, string[] | undefined>;
}

const explanations: Record<string, (() => string) | undefined> = {
  alipay_email: () => translate('offer_alipay_email_explain'),
  alipay_qr_url: () => translate('offer_alipay_qr_url_explain'),
  wechat_qr_url: () => translate('offer_wechat_qr_url_explain'),
};

/** The account that somebody is paid to, field by field: the same wherever one is asked for. */
export function AccountFields(props: AccountFieldsProps) {
  const { fields, values, lookup, disabled, size, onChange, onLeave } = props;
  // Nobody has to type what the bank is about to say.
  const errors = lookup === 'looking' ? { ...props.errors, bank_account_name: undefined } : props.errors;
  const choices = useChoices(props);
  const inputs = fields.map(field => {
    const value = values[field] ?? '';
    const common = { testID: field, label: fieldLabel(field), error: errors[field], disabled };
    if (field.endsWith('_qr_url')) {
      const thumbnail = field.replace(/_url$/, '_thumb_url');
      return (
        <QrInput
          key={field}
          {...common}
          explanation={explanations[field]?.()}
          thumbnail={values[thumbnail]}
          onUploaded={answer => {
            onChange(thumbnail, answer.attachment_thumb_url ?? '');
            onChange(field, answer.attachment_full_url ?? '');
          }}
        />
      );
    }
    const names = choices[field];
    return names ? (
      <Dropdown
        key={field}
        {...common}
        size={size}
        value={value}
        showSearch={names.length > 8}
        modalProps={{ shouldPreventMultiModal: false }}
        placeholder={field === 'bank_name' ? translate('trade_choose_bank') : undefined}
        options={withValue(names, value).map(name => ({ value: name, label: name.replaceAll('|||', ', ') }))}
        onSelect={name => onChange(field, name)}
      />
    ) : (
      <Input
        key={field}
        {...common}
        size={size}
        value={value}
        info={explanations[field]?.()}
        inputMode={/_number$/.test(field) ? 'numeric' : 'text'}
        onChangeText={text => onChange(field, text)}
        onBlur={() => onLeave?.(field)}
      />
    );
  });
  return (
    <>
      {inputs}
      {lookup && (
        <VText type="l5" color="text500">
          {translate(lookup === 'looking' ? 'account_holder_looking' : 'account_holder_unknown')}
        </VText>
      )}
    </>
  );
}

/** What was chosen stays in sight, also when it is offered no more. */
const withValue = (names: string[], value: string) => (!value || names.includes(value) ? names : [value, ...names]);

function useChoices({ fields, countryCode, choices = {} }: AccountFieldsProps): Record<string, string[] | undefined> {
  const dispatch = useDispatch();
  const country = countryCode.toLowerCase();
  const asksForBanks = fields.includes('bank_name') && !choices.bank_name;
  useEffect(() => {
    if (asksForBanks) dispatch(loadBanks({ countryCode: country }));
  }, [dispatch, asksForBanks, country]);
  const bank_name = useSelector(selectBankNames(country));
  const gift_card_type = useServerEnv('gift_card_type_list', []);
  return {
    ...choices,
    bank_name: choices.bank_name ?? bank_name,
    gift_card_type: choices.gift_card_type ?? gift_card_type,
  };
}
