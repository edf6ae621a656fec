import { translate } from '@/i18n';
import { AnotherWay } from './AnotherWay';
import { EkycAbsoluteView } from './EkycAbsoluteView';
import { StepCard } from './StepCard';
import { StepGuide } from './StepGuide';

/** The exchange asks for something that only newer versions of the app can take. */
export const UnknownSteps = ({ steps }: { steps: string[] }) => (
  <EkycAbsoluteView footerComponent={<AnotherWay />}>
    <StepCard title={translate('ekyc_identity_verification')}>
      <StepGuide steps={steps} />
    </StepCard>
  </EkycAbsoluteView>
);
