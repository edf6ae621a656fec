import { View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Reading } from '@/ui/shared/Reading';
import { useScreenTitle } from '../useScreenTitle';
import { useStructuredData } from '../useStructuredData';

/** The same text as among the policies, on a page that can be sent to a bank or an authority. */
export function AmlPolicyView() {
  useScreenTitle(translate('aml_title_short'));
  useStructuredData('WebPage', translate('Anti-Money Laundering (AML) Policy'));
  return (
    <Container>
      <PageHead title={translate('Anti-Money Laundering (AML) Policy')} />
      <Reading>
        <View>{translate('aml')}</View>
      </Reading>
    </Container>
  );
}
