import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCurrentLocale, translate } from '@/i18n';
import { addressOfForm } from '@/platform/formsSite';
import { Card } from '@/ui/kit/Card';
import { FormFrame } from '@/ui/shared/FormFrame';
import { getInfoFeedback, submitFeedback } from './actions';
import { selectGetInfoFeedback } from './slice';

/** The last part of a form's link, such as ".../to/AbC123?utm=1". */
export const formIdOf = (link = '') => /\/to\/([a-z\d]+)(?:[#?]|$)/i.exec(link)?.[1] ?? '';

/** The question of a survey, at the place in the app that it is about. Most of the time there is none. */
export function NpsFeedbackContainer({ identifier }: { identifier: string }) {
  const dispatch = useDispatch();
  const { id, form_url } = useSelector(selectGetInfoFeedback);
  useEffect(() => {
    dispatch(getInfoFeedback({ identifier, language: getCurrentLocale() }));
  }, [identifier, dispatch]);
  const formId = formIdOf(form_url);
  return id && formId ? <NpsSurveyView id={id} formId={formId} /> : null;
}

function NpsSurveyView({ id, formId }: { id: number | string; formId: string }) {
  const dispatch = useDispatch();
  const address = addressOfForm(formId, { language: getCurrentLocale() });
  if (!address) return null;
  return (
    <Card testID="nps-survey">
      <FormFrame
        address={address}
        title={translate('survey')}
        height={156}
        onSent={() => void dispatch(submitFeedback({ id }))}
      />
    </Card>
  );
}
