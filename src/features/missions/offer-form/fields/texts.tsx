/*
 * The form's text fields. Title, price and counts leave their form state to shared fields that get
 * only a name, while the Markdown fields go through useFormField themselves. Two factories build
 * the components that differ only in the name of their value.
 */
import { translate } from '@/i18n';
import { FormControl } from '@/ui/base/field/FormControl';
import { UsdtField } from '@/ui/shared/fields/UsdtField';
import { WordsField } from '@/ui/shared/fields/WordsField';
import { MarkdownEditor } from '@/ui/shared/MarkdownEditor';
import { useFormField } from './useFormField';

export const TitleInput = () => <WordsField name="title" size="lg" label={`${translate('title')} *`} />;
export const PriceInput = () => <UsdtField name="price" label={`${translate('price')} *`} />;

/**
 * Call it at module level only: a component made during a render would be a new type each time,
 * and React would remount the input and drop the focus.
 */
const countInput = (name: 'total_slots' | 'new_total_slots') => () => (
  <WordsField name={name} size="lg" inputMode="numeric" label={translate('total_slots')} />
);
export const TotalSlotsInput = countInput('total_slots');
/** Of an offer that stands already. */
export const NewTotalSlotsInput = countInput('new_total_slots');

/** Formatted with marks for which the editor has buttons. */
const markdownInput = (name: 'description' | 'requirements') =>
  function MarkdownInput() {
    // The name serves as form key, as translation key for the label and as name of the text area.
    const { value, fault, change } = useFormField<string>(name);
    return (
      <FormControl size="lg" label={translate(name)} {...fault}>
        <MarkdownEditor value={value} onChange={change} imageType="mission offer" textAreaProps={{ name }} />
      </FormControl>
    );
  };
export const DescriptionInput = markdownInput('description');
export const RequirementsInput = markdownInput('requirements');
