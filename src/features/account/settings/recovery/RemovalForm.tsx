/*
 * Loads the text that has to be written on the sheet, shows the guide with it, takes the address
 * of an uploaded selfie and sends both facts of the request: the action and the selfie. The text,
 * the load error and the submitting flag come from the recovery slice, while the selfie and
 * whether sending was tried live only in this component.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { UploadDocument } from '@/features/verification/documents/upload';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadInstruction, requestRemoval } from './actions';
import { RemovalGuide } from './RemovalGuide';
import type { RemovalAction } from './records';
import { recovery } from './slice';

/** The selfie that shows who asks, and that it was taken for this request. */
export function RemovalForm({ action }: { action: RemovalAction }) {
  const dispatch = useDispatch();
  const { handWrittenContent, error, submitting } = useSelector(recovery.select);
  const [selfie_url, setSelfie] = useState('');
  const [isTried, setTried] = useState(false);
  // Serves the first load and the reload button alike: the slice clears error and text on this
  // action, so a new try shows the skeleton again. The void keeps the effect from returning
  // something that React would take for a cleanup.
  const load = () => void dispatch(loadInstruction());
  useEffect(load, []);

  if (error) return <LoadFailed message={translate('fetching_data_error')} onReload={load} />;
  if (!handWrittenContent) return <Skeleton rows={2} />;
  const send = () => {
    setTried(true);
    // With no selfie only isTried changes: the field shows its message and nothing is sent.
    if (selfie_url) dispatch(requestRemoval({ action, selfie_url }));
  };
  return (
    <>
      <RemovalGuide action={action} handWrittenContent={handWrittenContent} />
      <UploadDocument
        type="face"
        testID="recovery-selfie"
        value={selfie_url}
        onChange={address => setSelfie(address)}
        message={isTried && !selfie_url && translate('recovery_selfie_required')}
      />
      {/* One next step: first the selfie. */}
      <Button
        fullWidth
        type={selfie_url ? 'primary' : 'light'}
        title={translate('recovery_send')}
        loading={submitting}
        onPress={send}
      />
    </>
  );
}
