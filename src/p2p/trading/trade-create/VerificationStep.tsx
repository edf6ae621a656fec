import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { useCurrentUser } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { displayIntercomMessenger } from '@/platform/supportMessenger';
import { Button } from '@/ui/kit/Button';
import { verificationPage } from '@/verification/verificationPage';
import { StepFrame } from '../opening-step';

/** Leads to a check that has a page of its own. Whoever comes back verified finds the next step. */
export function VerificationStep() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const user = useCurrentUser();
  const isFocused = useContext(FocusedContext);
  useEffect(() => {
    if (isFocused) dispatch(reloadUser({ hideLoading: true }));
  }, [isFocused, dispatch]);

  const page = verificationPage(user);
  const isHere = isBuilt(page);
  return (
    <StepFrame
      testID="verify-documents"
      title={translate('trade_verify_identity')}
      description={translate('trade_require_kyc_message')}
      nextStep={
        <Button
          fullWidth
          title={translate(isHere ? 'trade_verify_now' : 'contact_support')}
          onPress={() =>
            isHere ? stateGo({ type: page, query: { purpose: 'create_trade' } }) : void displayIntercomMessenger()
          }
        />
      }
    />
  );
}
