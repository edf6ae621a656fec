/*
 * Wraps one step's fields in a Formik form and lays them out on a verification page with a
 * progress bar and one button. Pressing the button runs submitForm, which validates first and
 * calls step.onSubmitted only when validate returns no errors. Independently of submitting, Keep
 * reads the form's values and passes them to step.onChange, so what the parent receives there may
 * still be incomplete or invalid.
 */
import { Formik, type FormikErrors, useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { useUpdate } from '@/core/app-state';
import { translate } from '@/i18n';
import { ProgressBar } from '@/ui/components/ProgressBar';
import { Button } from '@/ui/kit/Button';
import { VerificationPage } from '../../../VerificationPage';
import type { BasicDocumentValues } from '../records';
import type { StepProps } from './records';

interface StepFormProps {
  step: StepProps;
  /** Why this is asked, and how long it takes. */
  description: string;
  /** What is wrong or missing, by field. */
  validate(values: BasicDocumentValues): FormikErrors<BasicDocumentValues>;
  testID?: string;
  children: ReactNode;
}

/** One step of the flow as a form: its question, its fields, and the way on. */
export const StepForm = ({ step, description, validate, testID, children }: StepFormProps) => (
  <Formik initialValues={step.formInitialValues} validate={validate} onSubmit={values => step.onSubmitted(values)}>
    {({ submitForm, values }) => (
      <VerificationPage
        testID={testID}
        title={step.title}
        description={description}
        onBack={step.onBack}
        nextStep={
          <Button
            fullWidth
            loading={step.submitting}
            title={translate(step.isSubmitStep(values) ? 'documents_hand_in' : 'next_btn')}
            onPress={() => void submitForm()}
          />
        }
      >
        <ProgressBar size="xs" value={step.progress} />
        {children}
        <Keep onChange={step.onChange} />
      </VerificationPage>
    )}
  </Formik>
);

/**
 * Renders nothing; it has to stand inside Formik, because useFormikContext finds the form only
 * from below it.
 */
function Keep({ onChange }: Pick<StepProps, 'onChange'>) {
  const { values } = useFormikContext<BasicDocumentValues>();
  useUpdate(() => onChange(values), [values]);
  return null;
}
