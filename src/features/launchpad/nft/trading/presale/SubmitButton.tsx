/*
 * Submits the bid form, or sends a signed-out user to log in. Once the sale is over the button is
 * disabled and its title says why.
 */
import { useFormikContext } from 'formik';
import { useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { useRedirectAfterLogin } from '@/features/account/login';
import { Button } from '@/ui/kit/Button';
import { selectLocationProjectId } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { useSaleWord } from './useSaleWord';

/** Who is signed out logs in first, and comes back to the project. */
export function SubmitButton() {
  const t = useArtuvoTranslate();
  const over = useSaleWord();
  const isLoggedIn = useIsLoggedIn();
  // Goes into the route that is opened after login, so that it leads back to this same project.
  const id = useSelector(selectLocationProjectId);
  const redirectAfterLogin = useRedirectAfterLogin();
  const { submitForm, isSubmitting } = useFormikContext();
  return (
    <Button
      fullWidth
      testID="bid-form-submit-button"
      title={over ?? t('common.buy')}
      disabled={over !== undefined}
      loading={isSubmitting}
      onPress={() => {
        // Formik validates first. In BidForm a valid submit merely opens the confirmation, and the
        // purchase is sent from there.
        if (isLoggedIn) void submitForm();
        else redirectAfterLogin({ type: 'root.artuvo.project', payload: { id } });
      }}
    />
  );
}
