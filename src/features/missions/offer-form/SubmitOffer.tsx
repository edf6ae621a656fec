import { useFormikContext } from 'formik';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { Button } from '@/ui/kit/Button';

interface Props {
  title: string;
  loading?: boolean;
}

/** The end of a long form: what is wrong may stand far above it. */
export function SubmitOffer({ title, loading }: Props) {
  const { submitForm, submitCount, isValid } = useFormikContext();
  return (
    <>
      {submitCount > 0 && !isValid && <Message type="warning" message={translate('mission_offer_check_fields')} />}
      <Button testID="save-mission-offer" title={title} loading={loading} onPress={() => void submitForm()} />
    </>
  );
}
