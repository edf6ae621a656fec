/*
 * Builds a form from the document's `meta.fields`, one input per field, and dispatches what was
 * typed with `submitBvn`. The button and the keyboard's submit key both go through Formik, which
 * runs the schema first, so a value that breaks a pattern keeps `onSubmit` from running. The
 * parent hears of it right after the dispatch, without waiting for a result.
 */
import { useFormik } from 'formik';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Input } from '@/ui/kit/Input';
import type { RequiredDocument } from '../../../records';
import { submitBvn } from '../../actions';
import { EkycAbsoluteView } from '../EkycAbsoluteView';
import { StepCard } from '../StepCard';
import { type Tracked, withTrackingConversion } from '../withTrackingConversion';
import { validationSchema } from './validationSchema';

interface Props {
  document: RequiredDocument;
  stepType: string;
  /** What was typed the last time. */
  docInfo?: Record<string, string>;
  onSubmitted(): void;
}

function BvnForm({ document, stepType, docInfo, onSubmitted, trackActionOnPage }: Props & Tracked) {
  const dispatch = useDispatch();
  // A document without `meta` or `fields` gives an empty list: no inputs, and a button that stays
  // disabled.
  const fields = document.meta?.fields ?? [];
  const form = useFormik({
    initialValues: Object.fromEntries(fields.map(({ key }) => [key, docInfo?.[key] ?? ''])),
    validationSchema: validationSchema(document),
    onSubmit(values) {
      trackActionOnPage('submit');
      dispatch(submitBvn({ docInfo: values, documentType: document.value, stepType }));
      // In `EkycIdentity` this ends typing again. On a first entry that flag is false already, and
      // the review appears once the store holds `docInfo` for the document.
      onSubmitted();
    },
  });
  // One filled field is enough to enable the button: `{ a: '', b: '1' }` is not empty.
  const isEmpty = !Object.values(form.values).some(Boolean);
  return (
    <EkycAbsoluteView
      footerComponent={
        <View style={{ opacity: isEmpty ? 0.4 : 1 }}>
          <Button fullWidth disabled={isEmpty} title={translate('continue')} onPress={() => void form.submitForm()} />
        </View>
      }
    >
      <StepCard title={document.label} description={translate('ekyc_typed_help')}>
        {fields.map(({ key, label }, place) => (
          <Input
            key={key}
            id={key}
            label={label}
            value={form.values[key]}
            autoFocus={place === 0}
            error={form.touched[key] && form.errors[key]}
            onChangeText={text => void form.setFieldValue(key, text.trim())}
            onBlur={() => void form.setFieldTouched(key)}
            onSubmitEditing={() => void form.submitForm()}
          />
        ))}
      </StepCard>
    </EkycAbsoluteView>
  );
}

/** What is typed of a document instead of photographed, such as the Nigerian bank verification number. */
export const EkycBvn = withTrackingConversion(BvnForm);
