/*
 * Asks on mount for three things: whether there is a camera, the current verification and the
 * count of failures. From the slice it then picks what to show: the standing of a check, a
 * warning, nothing, or the button that starts the detection. A success dispatches the ID's key for
 * submission before the parent is told, and a failure dispatches an increase of the count, so the
 * outcome of both is read from the store and not from local state.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Alert } from '@/ui/components/Alert';
import { Button } from '@/ui/kit/Button';
import {
  fetchCurrentIdVerification,
  fetchIdDetectionFailedCount,
  increaseIdDetectionFailCount,
  loadHasVideoInputDevice,
  submitIdDetectionIdentityKey,
} from './actions';
import { MOST_FAILURES } from './checks';
import { IdDetectionButton } from './service/IdDetectionButton';
import { verifyWithLdkyc } from './slice';
import { CheckStanding } from './step/CheckStanding';

interface IdDetectionCaptureProps {
  idType: string;
  /** The camera is chosen. */
  onBtnClick?(): void;
  /** The ID was read. It is handed in from here, and the user's documents are loaded anew once it was looked at. */
  onIdDetectionSuccess?(idDetectionId: string): void;
  onCancelIdDetection?(): void;
}

/** Lets the camera read an ID. Without a camera, or where it doesn't work, there is nothing to see: a photo can be sent. */
export function IdDetectionCapture({
  idType,
  onBtnClick,
  onIdDetectionSuccess,
  onCancelIdDetection = () => {},
}: IdDetectionCaptureProps) {
  const dispatch = useDispatch();
  const { idDetection, hasVideoInputDevice } = useSelector(verifyWithLdkyc.select);
  const { verification, isSubmitting, submitError, failedCount } = idDetection;
  const idServiceUrl = useServerEnv<string>('id_detection_service_url');
  const user = useCurrentUser();
  useEffect(() => {
    dispatch(loadHasVideoInputDevice());
    dispatch(fetchCurrentIdVerification());
    dispatch(fetchIdDetectionFailedCount());
  }, [dispatch]);

  const isStuck = failedCount >= MOST_FAILURES;
  // Runs when isStuck turns true, and also after the first render if it already is. The callback
  // is left out of the dependencies, so a parent that passes a new function on every render isn't
  // told again each time.
  useEffect(() => {
    if (isStuck) onCancelIdDetection();
  }, [isStuck]);

  const standing = <CheckStanding verification={verification} ask={() => dispatch(fetchCurrentIdVerification())} />;
  // Stands before the test of isStuck, so a check that exists or is being submitted shows its
  // standing even after too many failures. Status 'error' falls through: its standing is then
  // shown above the button, for another try.
  if (isSubmitting || (verification && verification.status !== 'error')) return standing;
  if (isStuck) return <Alert variant="warning">{translate('ekyc_too_many_failed_message')}</Alert>;
  if (!user || !idServiceUrl || !hasVideoInputDevice) return null;
  return (
    <>
      {verification && standing}
      {submitError && <Alert variant="danger">{submitError}</Alert>}
      <IdDetectionButton
        idServiceUrl={idServiceUrl}
        username={user.username}
        idType={idType}
        onSuccess={id => {
          dispatch(submitIdDetectionIdentityKey(id));
          onIdDetectionSuccess?.(id);
        }}
        onFail={() => dispatch(increaseIdDetectionFailCount())}
        onCancel={onCancelIdDetection}
      >
        {({ handleButtonClick }) => (
          <Button
            fullWidth
            title={translate('id_show_to_camera')}
            onPress={() => {
              onBtnClick?.();
              handleButtonClick();
            }}
          />
        )}
      </IdDetectionButton>
    </>
  );
}
