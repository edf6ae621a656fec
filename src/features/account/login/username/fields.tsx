/*
 * Holds the three controls of the name form. Each is bound to a Formik value by a fixed name, so
 * they work only inside a `Formik` whose values have `username`, `referrer_username` and
 * `policy_agreement`. The text inputs submit the form from the keyboard through `handleSubmit`;
 * the checkbox only changes its value.
 */
import { useField } from 'formik';
import { useEffect } from 'react';
import { translate } from '@/i18n';
import { ControlFrame } from '@/ui/base/field/ControlFrame';
import { Surface } from '@/ui/base/Surface';
import { wordsOf } from '@/ui/base/wordsOf';
import { AutoStackedInlineList } from '@/ui/classic/AutoStackedInlineList';
import { Checkbox } from '@/ui/classic/Checkbox';
import { ErrorMessage } from '@/ui/classic/ErrorMessage';
import { PlainText } from '@/ui/classic/PlainText';
import { VTextInput } from '@/ui/classic/VTextInput';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { useTextField } from '../fields/useTextField';

/**
 * Kept outside the component so that every render passes the same object.
 */
const user = { symbol: 'user' };

/**
 * Letters are lowered on their way into the form: 'Linh_92' is stored as 'linh_92', and that is
 * what gets validated and sent. The own `setFieldValue` has to stay after the spread of `field`,
 * or the plain one would replace it.
 */
export function UsernameInput({ handleSubmit }: { handleSubmit: () => void }) {
  const field = useTextField('username');
  return (
    <VTextInput
      {...field}
      setFieldValue={(name, typed) => field.setFieldValue(name, typed.toLowerCase())}
      label={{ label: translate('username'), bold: false }}
      placeholder={translate('account_username_required_placeholder')}
      support={{ icon: user }}
      size="lg"
      autoComplete="username"
      autoFocus
      onSubmitEditing={handleSubmit}
    />
  );
}

interface ReferrerUsernameInputProps {
  handleSubmit: () => void;
  /** Who is known to have sent the newcomer; the field begins with it. */
  value?: string;
  disabled?: boolean;
}

export function ReferrerUsernameInput({ handleSubmit, value, disabled }: ReferrerUsernameInputProps) {
  const field = useTextField('referrer_username');
  // Fills the field once, after the first render. With `value` among the dependencies, a later
  // change of it would overwrite what the newcomer has typed.
  useEffect(() => {
    if (value) field.setFieldValue(field.name, value);
  }, []);
  return (
    <VTextInput
      {...field}
      label={{ label: translate('referrer'), bold: false }}
      placeholder={translate('account_referrer_required_placeholder')}
      support={{ component: <Optional /> }}
      size="lg"
      disabled={disabled}
      onSubmitEditing={handleSubmit}
    />
  );
}

/**
 * Tells the reader that the field may stay empty; `validate` has no rule for it either.
 */
const Optional = () => (
  <>
    <VText type="l4" color="text500">
      {translate('optional')}
    </VText>
    <Space size="2x" horizontal />
  </>
);

export function PolicyAgreementCheckbox() {
  // Formik marks every field as touched on submit, so an unticked box shows its error after the
  // first press of the button and not before.
  const [{ value }, { error, touched }, { setValue }] = useField<boolean>('policy_agreement');
  // Shared by the box and the text beside it, so a press on either flips the same value.
  const toggle = () => void setValue(!value);
  // Used twice: drawn as the visible text, and turned by `wordsOf` into the label that a screen
  // reader speaks.
  const terms = translate('vantorix_term_agreement');
  return (
    <ControlFrame error={touched && error && <ErrorMessage size="lg" message={error} />}>
      <AutoStackedInlineList itemSpacing="sm" alignItems="flex-start">
        <AutoStackedInlineList.Item shrink={false}>
          <Checkbox
            testID="policy-agreement-checkbox"
            accessibilityLabel={wordsOf(terms)}
            checked={value}
            onChange={toggle}
          />
        </AutoStackedInlineList.Item>
        <AutoStackedInlineList.Item>
          {/* With links inside it is no control itself. */}
          <Surface isShortcut onPress={toggle}>
            <PlainText size={12} color="base-light">
              {terms}
            </PlainText>
          </Surface>
        </AutoStackedInlineList.Item>
      </AutoStackedInlineList>
    </ControlFrame>
  );
}
