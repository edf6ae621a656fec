/*
 * Binds the markdown editor to the form's content field. No blur handler is set here, so the error
 * mark waits for a submit attempt, at which Formik marks the fields as touched.
 */
import { useField } from 'formik';
import { translate } from '@/i18n';
import { FormControl } from '@/ui/base/field/FormControl';
import { MarkdownEditor } from '@/ui/shared/MarkdownEditor';

/** The article itself, formatted with marks for which the editor has buttons. */
export function Content() {
  const [{ value }, { touched, error }, { setValue }] = useField<string>('content');
  return (
    <FormControl
      size="lg"
      label={`${translate('submit_post_field_content')} *`}
      hasError={touched && Boolean(error)}
      message={error}
    >
      <MarkdownEditor
        value={value}
        onChange={text => void setValue(text)}
        imageType="post"
        textAreaProps={{ name: 'content' }}
      />
    </FormControl>
  );
}
