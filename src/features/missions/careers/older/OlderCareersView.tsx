import { AboutSubnav } from '@/features/company/about';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Reading } from '@/ui/shared/Reading';
import { CareersListContainer } from '../CareersListContainer';

/** The phone's header names the page already, and its menu leads to the others. */
export const OlderCareersView = () => (
  <>
    {!isNativeApp && <AboutSubnav currentActive="careers" />}
    <Container testID="careers">
      <PageHead keepsTitles title={translate('cano_h1_careers')} />
      <Reading>
        <CareersListContainer />
      </Reading>
    </Container>
  </>
);
