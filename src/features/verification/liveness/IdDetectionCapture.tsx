/*
 * Offers the camera check of an ID and shows how the last one stands. useOutsideCheck supplies the
 * state, and the early returns pick one view: waiting, stuck, nothing, or the button. What the
 * detection button reports goes out as actions, a key on success and a raised fail count on
 * failure, and the outcome comes back through the hook.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { fetchCurrentIdVerification, increaseIdDetectionFailCount, submitIdDetectionIdentityKey } from './actions';
import { IdDetectionButton } from './service/IdDetectionButton';
import { CheckStanding } from './step/CheckStanding';
import { WaitingComponent } from './step/WaitingComponent';
import { useOutsideCheck } from './useOutsideCheck';

interface IdDetectionCaptureProps {
  idType: string;
  /** The camera is chosen. */
  onBtnClick?(): void;
  /**
   * Called when the user cancels, and also without a click once the check is stuck.
   */
  onCancelIdDetection?(): void;
}

/**
 * Lets the camera read an ID, and waits until the exchange has looked at it: the user's documents say so then. Without a
 * camera there is nothing to see here, and a photo can be sent.
 */
export function IdDetectionCapture({ idType, onBtnClick, onCancelIdDetection = () => {} }: IdDetectionCaptureProps) {
  const dispatch = useDispatch();
  const user = useCurrentUser();
  const idServiceUrl = useServerEnv<string>('id_detection_service_url');
  const { verification, isWaiting, isStuck, submitError, hasCamera } = useOutsideCheck('idDetection');
  useEffect(() => {
    // Tells the parent once each time isStuck turns true, not on every render. The effect keeps to
    // that one dependency because the default callback is a new function on each render.
    if (isStuck) onCancelIdDetection();
  }, [isStuck]);

  const ask = () => void dispatch(fetchCurrentIdVerification());
  // Waiting goes before stuck: a check still being looked at shows its progress even if the tries
  // are used up.
  if (isWaiting) return <WaitingComponent message={translate('id_waiting')} ask={ask} />;
  if (isStuck) return <Alert variant="warning">{translate('ekyc_too_many_failed_message')}</Alert>;
  // Missing user, service address or camera each lead to an empty view, without a message.
  if (!user || !idServiceUrl || !hasCamera) return null;
  return (
    <>
      {verification && <CheckStanding verification={verification} ask={ask} />}
      {submitError && <Alert variant="danger">{submitError}</Alert>}
      <IdDetectionButton
        idServiceUrl={idServiceUrl}
        username={user.username}
        idType={idType}
        onSuccess={id => dispatch(submitIdDetectionIdentityKey(id))}
        onFail={() => dispatch(increaseIdDetectionFailCount())}
        onCancel={onCancelIdDetection}
      >
        {({ handleButtonClick }) => (
          <Button
            fullWidth
            title={translate('id_show_to_camera')}
            onPress={() => {
              // The parent hears of the choice before the detection starts.
              onBtnClick?.();
              handleButtonClick();
            }}
          />
        )}
      </IdDetectionButton>
    </>
  );
}
