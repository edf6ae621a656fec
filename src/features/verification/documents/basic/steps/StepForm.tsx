import { Formik, type FormikErrors, useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { ProgressBar } from '@/ui/classic/ProgressBar';
import { Button } from '@/ui/kit/Button';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { VerificationPage } from '../../../VerificationPage';
import type { BasicDocumentValues } from '../records';
import type { StepProps } from './records';

interface StepFormProps {
  step: StepProps;
  /** Why this is asked, and how long it takes. */
  description: string;
  /** What has to be there. While a photo is missing, taking it is the one thing to do. */
  required: (keyof BasicDocumentValues)[];
  testID?: string;
  children: ReactNode;
}

const missing =
  (required: (keyof BasicDocumentValues)[]) =>
  (values: BasicDocumentValues): FormikErrors<BasicDocumentValues> =>
    Object.fromEntries(required.filter(key => !values[key].trim()).map(key => [key, translate('input_required')]));

/** One step of the flow as a form: its question, its fields, and the way on. */
export const StepForm = ({ step, description, required, testID, children }: StepFormProps) => (
  <Formik
    initialValues={step.formInitialValues}
    validate={missing(required)}
    onSubmit={values => step.onSubmitted(values)}
  >
    {({ submitForm, values }) => (
      <VerificationPage
        testID={testID}
        title={step.title}
        description={description}
        onBack={step.onBack}
        nextStep={
          <Button
            fullWidth
            disabled={required.some(key => key.endsWith('_url') && !values[key])}
            loading={step.submitting}
            title={translate(step.isSubmitStep(values) ? 'documents_hand_in' : 'next_btn')}
            onPress={() => void submitForm()}
          />
        }
      >
        <ProgressBar size="xs" value={step.progress} />
        <FormFields>{children}</FormFields>
        <Keep onChange={step.onChange} />
      </VerificationPage>
    )}
  </Formik>
);

function Keep({ onChange }: Pick<StepProps, 'onChange'>) {
  const { values } = useFormikContext<BasicDocumentValues>();
  useUpdate(() => onChange(values), [values]);
  return null;
}
