/*
 * Joins the stored state of a confirmation to the general form of ways. A code, the trust switch
 * and the way out each become a dispatched action, and their results come back through the slice
 * as submitting, cancelling and refusal.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { WayOut } from '@/ui/kit/WayOut';
import { cancelActionConfirmation, setTrustThisDevice, submitAction } from './actions';
import { ConfirmationFrame } from './ConfirmationFrame';
import { destinations } from './destinations';
import type { ActionConfirmation } from './records';
import { actionConfirmationsSlice } from './slice';
import { WaysForm } from './WaysForm';

/** Lets the user confirm in one of their ways, or take the action back. */
export function ConfirmationForm({ confirmation }: { confirmation: ActionConfirmation }) {
  const dispatch = useDispatch();
  // The way out is disabled while a code is being sent, so that a cancel doesn't cross it.
  const { submitting, cancelling, refusal, trustThisDevice } = useSelector(actionConfirmationsSlice.select);
  // Undefined for a type that the table doesn't have: the title is then the general one, and there
  // is no way out.
  const kind = destinations[confirmation.actionable_type];
  return (
    <WaysForm
      Frame={ConfirmationFrame}
      title={translate(kind?.title ?? 'change_setting')}
      submitting={submitting || cancelling} // nobody confirms what they are taking back
      refusal={refusal}
      onConfirm={code => dispatch(submitAction(code))}
      elsewhere={translate('use_touch_id_enabled_device_to_confirm_action')}
      trustThisDevice={trustThisDevice}
      onTrust={trusts => dispatch(setTrustThisDevice(trusts))}
      cancel={
        kind?.cancel && (
          <WayOut
            title={translate('confirm_take_back')}
            disabled={submitting}
            loading={cancelling}
            onPress={() => void dispatch(cancelActionConfirmation(confirmation))}
          />
        )
      }
    />
  );
}
