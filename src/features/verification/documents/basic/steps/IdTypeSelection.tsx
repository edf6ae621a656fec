/*
 * Lets the user pick the kind of ID from the list that the caller passes in, and stores it in the
 * form as `id_type`. Submitting runs the step's handler and then logs the chosen kind.
 */
import { useField } from 'formik';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import { KitField } from '@/ui/kit/KitField';
import type { IdType } from '../../../records';
import type { StepProps } from './records';
import { StepForm } from './StepForm';

interface IdTypeSelectionProps extends StepProps {
  idTypes: { value: IdType; label: string }[];
}

export function IdTypeSelection({ idTypes, ...step }: IdTypeSelectionProps) {
  const onSubmitted: StepProps['onSubmitted'] = values => {
    step.onSubmitted(values);
    sendEventLog('newKycFlowDesign - id type selection - submit', { id_type: values.id_type });
  };
  return (
    <StepForm
      testID="id-type-selection"
      step={{ ...step, onSubmitted }}
      description={translate('document_kind_why')}
      required={['id_type']}
    >
      <Kinds idTypes={idTypes} />
    </StepForm>
  );
}

/**
 * Sits inside `StepForm` because `useField` reads the form's context. A cleared choice is stored
 * as '', which `isFilled` counts as not told yet.
 */
function Kinds({ idTypes }: Pick<IdTypeSelectionProps, 'idTypes'>) {
  const [{ value }, { error, touched }, { setValue }] = useField<string>('id_type');
  return (
    <KitField label={translate('select_document_type')} error={touched && error}>
      <InlineSelect layout="grid" items={idTypes} value={value} onChange={kind => void setValue(kind ?? '')} />
    </KitField>
  );
}
