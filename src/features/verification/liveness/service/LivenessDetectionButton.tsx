/*
 * Lets its children draw the opener and keeps the sheet with the service's page beside it, closed
 * until handleButtonClick is called. What the page says becomes a call of onSuccess or onFail.
 * Only a cancel message or the sheet's own onClose sets isOpened back; after success or failure it
 * stays as it is.
 */
import { useState } from 'react';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { type DrawOpener, ServiceModal } from './ServiceModal';
import { serviceAddress } from './serviceAddress';
import type { ServiceMessage } from './serviceMessage';

export interface LivenessDetectionButtonProps {
  ldServiceUrl: string;
  currentUser: { id: number; username: string };
  /** The key proves to the exchange what the service has seen. */
  onSuccess?(identityAccessKey: string): void;
  onFail?(failCode?: string, fullLogs?: unknown): void;
  children: DrawOpener;
}

/** Opens the service that checks whether a living person is in front of the camera. */
export function LivenessDetectionButton({
  ldServiceUrl,
  currentUser,
  onSuccess,
  onFail,
  children,
}: LivenessDetectionButtonProps) {
  const [isOpened, setOpened] = useState(false);
  // An absent flag counts as false, so the address then says t=nose.
  const looksUp = useServerEnv('liveness_detection_challenge_face_up_enabled') === true;
  const handleMessage = ({ eventName, args }: ServiceMessage) => {
    if (eventName === 'ld_service.cancel') setOpened(false);
    // A success without a key is passed over: with args null or an empty key, onSuccess isn't
    // called, as there would be nothing to hand in.
    if (eventName === 'ld_service.success' && args?.identityAccessKey) onSuccess?.(args.identityAccessKey);
    if (eventName === 'ld_service.fail') onFail?.(args?.failCode, args?.fullLogs);
  };
  return (
    <>
      {children({ handleButtonClick: () => setOpened(true) })}
      <ServiceModal
        isOpened={isOpened}
        onClose={() => setOpened(false)}
        title={translate('verify_liveness_detection_face_header')}
        address={serviceAddress(ldServiceUrl, {
          t: looksUp ? 'faceup' : 'nose',
          u: currentUser.username,
          rid: currentUser.id,
        })}
        handleMessage={handleMessage}
      />
    </>
  );
}
