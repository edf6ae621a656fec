import { useState } from 'react';
import { translate } from '@/i18n';
import { type DrawOpener, ServiceModal } from './ServiceModal';
import { serviceAddress } from './serviceAddress';
import type { ServiceMessage } from './serviceMessage';

interface IdDetectionButtonProps {
  idServiceUrl: string;
  username: string;
  /** Which ID will be held into the camera. */
  idType: string;
  onSuccess?(idDetectionId: string): void;
  onFail?(failCode?: string, fullLogs?: unknown): void;
  /** Its page was closed, by the service or by the user. */
  onCancel(): void;
  children: DrawOpener;
}

/** Opens the service that reads an ID which somebody holds into the camera. */
export function IdDetectionButton({
  idServiceUrl,
  username,
  idType,
  onSuccess,
  onFail,
  onCancel,
  children,
}: IdDetectionButtonProps) {
  const [isOpened, setOpened] = useState(false);
  const handleMessage = ({ eventName, args }: ServiceMessage) => {
    if (eventName === 'id_detection.cancel') setOpened(false);
    if (eventName === 'id_detection.success' && args?.data?.id_detection_id) onSuccess?.(args.data.id_detection_id);
    if (eventName === 'id_detection.fail') onFail?.(args?.failCode, args?.fullLogs);
  };
  return (
    <>
      {children({ handleButtonClick: () => setOpened(true) })}
      <ServiceModal
        isOpened={isOpened}
        onClose={() => {
          setOpened(false);
          onCancel();
        }}
        title={translate('verify_id_header')}
        address={serviceAddress(idServiceUrl, { u: username, idType })}
        handleMessage={handleMessage}
      />
    </>
  );
}
