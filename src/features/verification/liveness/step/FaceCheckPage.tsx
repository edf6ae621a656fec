import type { ReactNode } from 'react';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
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
  /** Another way, for whoever sits at a computer. A phone is already in their hand. */
  children?: ReactNode;
}

/** Says what the check of a face is for and how it works at the first try, and opens it. */
export function FaceCheckPage({ title, onBack, lastTry, error, children, ...check }: FaceCheckPageProps) {
  const ldServiceUrl = useServerEnv<string>('liveness_detection_service_url', '');
  const isPhone = useHasNextStepBar();
  const start = (
    <LivenessDetectionButton {...check} ldServiceUrl={ldServiceUrl}>
      {({ handleButtonClick }) => <Button fullWidth title={translate('liveness_start')} onPress={handleButtonClick} />}
    </LivenessDetectionButton>
  );
  return (
    <VerificationPage
      title={title}
      onBack={onBack}
      description={translate('liveness_reason')}
      nextStep={isPhone && start}
    >
      {lastTry}
      {error && <Alert variant="danger">{error}</Alert>}
      <GuideBox />
      {!isPhone && start}
      {!isPhone && children}
    </VerificationPage>
  );
}
