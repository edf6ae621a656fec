import { useEffect } from 'react';
import { translate } from '@/i18n';
import { EkycResultView } from './EkycResultView';
import { useKycContext } from './kycContext';
import { withTrackingConversion } from './withTrackingConversion';

interface Props {
  docStatus?: string;
  /** Back to what was refused. */
  onRetry?(): void;
}

function Result({ docStatus, onRetry }: Props) {
  const { renderFromOtherFeature, setNavigationTitle } = useKycContext();
  useEffect(() => setNavigationTitle(translate('ekyc_result')), [setNavigationTitle]);
  return (
    <EkycResultView
      docStatus={docStatus}
      onRetry={onRetry}
      // The other feature goes on by itself once somebody is verified.
      needHideFooterButton={renderFromOtherFeature && docStatus !== 'rejected'}
    />
  );
}

/** How what was handed in stands. */
export const EkycResult = withTrackingConversion(Result);
