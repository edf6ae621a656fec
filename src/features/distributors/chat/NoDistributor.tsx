import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { BenefitsIntroduction } from '../BenefitsIntroduction';

/** For who is in no network yet, and so has nobody to write to. */
export const NoDistributor = () => (
  <ContainerCompact>
    <PageHead title={translate('chat')} />
    <BenefitsIntroduction />
  </ContainerCompact>
);
