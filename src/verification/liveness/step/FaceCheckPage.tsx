import type { ReactNode } from 'react';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Alert } from '@/ui/components/Alert';
import { Button } from '@/ui/kit/Button';
import { VerificationPage } from '../../VerificationPage';
import { LivenessDetectionButton, type LivenessDetectionButtonProps } from '../service/LivenessDetectionButton';
import { GuideBox } from './GuideBox';

interface FaceCheckPageProps extends Pick<LivenessDetectionButtonProps, 'currentUser' | 'onSuccess' | 'onFail'> {
  title: string;
  onBack?(): void;
  /** How the last try stands, if there was one. */
  lastTry?: ReactNode;
  /** Why it did not count. */
  error?: string | null;
  children?: ReactNode;
}

/** Says what the check of a face is for and how it works at the first try, and opens it. */
export function FaceCheckPage({ title, onBack, lastTry, error, children, ...check }: FaceCheckPageProps) {
  const ldServiceUrl = useServerEnv<string>('liveness_detection_service_url', '');
  return (
    <VerificationPage
      title={title}
      onBack={onBack}
      description={translate('liveness_reason')}
      nextStep={
        <LivenessDetectionButton {...check} ldServiceUrl={ldServiceUrl}>
          {({ handleButtonClick }) => (
            <Button fullWidth title={translate('liveness_start')} onPress={handleButtonClick} />
          )}
        </LivenessDetectionButton>
      }
    >
      {lastTry}
      {error && <Alert variant="danger">{error}</Alert>}
      <GuideBox />
      {children}
    </VerificationPage>
  );
}
