import { Input, type InputProps } from '@/ui/kit/Input';

interface FormattedDigitOnlyProps extends Pick<InputProps, 'label' | 'error' | 'disabled' | 'size' | 'onBlur'> {
  name: string;
  value: string;
  setFieldValue(name: string, value: string): void;
}

/** A number that may be written in groups, and may hold letters: "0071 0012 345-67". Anything else is dropped at once. */
export const FormattedDigitOnly = ({ name, setFieldValue, ...input }: FormattedDigitOnlyProps) => (
  <Input
    {...input}
    id={name}
    autoComplete="off"
    onChangeText={typed => setFieldValue(name, typed.replace(/[^- 0-9a-zA-Z]+/g, ''))}
  />
);
