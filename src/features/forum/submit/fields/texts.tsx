/*
 * Joins the title and description inputs to Formik through one shared hook. Its result is spread
 * into the inputs as props, so a key added there reaches both of them.
 */
import { useField, useFormikContext } from 'formik';
import { translate } from '@/i18n';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { VTextInput } from '@/ui/classic/VTextInput';

/** What a text field of the form shows, and what it tells the form. */
function useText(name: string) {
  const [{ value }, { touched, error }, { setValue, setTouched }] = useField<string>(name);
  return {
    name,
    value,
    size: 'lg',
    hasError: touched && Boolean(error),
    message: error,
    // The input hands over a native event, and Formik is to store the bare text.
    onChange: ({ nativeEvent }: { nativeEvent: { text: string } }) => void setValue(nativeEvent.text),
    onBlur: () => void setTouched(true),
  } as const;
}

export function Title() {
  // Lets the keyboard's submit key send the form, through the same validation as the button.
  const { submitForm } = useFormikContext();
  return (
    <VTextInput
      {...useText('title')}
      label={`${translate('submit_post_field_title')} *`}
      placeholder={translate('submit_post_field_title_placeholder')}
      onSubmitEditing={() => void submitForm()}
    />
  );
}

export const Description = () => <TextareaInput {...useText('description')} label={translate('description')} />;
