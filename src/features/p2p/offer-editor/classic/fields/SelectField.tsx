import { Dropdown } from '@/ui/kit/Dropdown';
import type { OfferFormValues } from '../../records';
import { useOfferField } from './useOfferField';

interface SelectFieldProps<Key extends keyof OfferFormValues> {
  name: Key;
  label: string;
  options: { value: OfferFormValues[Key]; label: string }[];
  /** How a choice reads that is offered no more: an offer keeps what it has until its owner changes it. */
  nameOf?(value: OfferFormValues[Key]): string;
}

/** A field of an offer that is filled from a list. */
export function SelectField<Key extends keyof OfferFormValues>({
  name,
  label,
  options,
  nameOf = String,
}: SelectFieldProps<Key>) {
  const { value, error, setValue } = useOfferField(name);
  const isOffered = !value || options.some(option => option.value === value);
  return (
    <Dropdown
      testID={name}
      size="lg"
      label={label}
      options={isOffered ? options : [...options, { value, label: nameOf(value) }]}
      value={value}
      onSelect={setValue}
      error={error}
    />
  );
}
