import { StyleSheet, View } from 'react-native';
import { AboutSubnav } from '@/features/company/about';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Heading } from '@/ui/classic/Heading';
import { CareersListContainer } from '../CareersListContainer';

/** The phone's header names the page already, and its menu leads to the others. */
export const OlderCareersView = () => (
  <>
    {!isNativeApp && <AboutSubnav currentActive="careers" />}
    <Container testID="careers">
      <View style={styles.page}>
        {!isNativeApp && (
          <Heading tag="h1" align="center" noMarginBottom>
            {translate('cano_h1_careers')}
          </Heading>
        )}
        <CareersListContainer />
      </View>
    </Container>
  </>
);

const styles = StyleSheet.create({ page: { gap: 32, paddingVertical: 32 } });
