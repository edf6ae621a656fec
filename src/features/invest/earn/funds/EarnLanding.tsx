import { StyleSheet, View } from 'react-native';
import { isPublishedFeature } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { EarnFundsListView } from './EarnFundsListView';
import { Hero } from './Hero';

export const EarnLanding = () => (
  <>
    <Hero />
    <EarnFundsListView />
    {isNativeApp && <LoansLink />}
  </>
);

/** The website's menu leads to loans with a fixed term; in the phone app this is the way. */
function LoansLink() {
  const stateGo = useStateGo();
  if (!isPublishedFeature('fixed_lending', useCurrentUser())) return null;
  return (
    <Container>
      <View style={styles.link}>
        <Button
          testID="to-fixed-lending"
          type="light"
          fullWidth
          title={translate('fixed_lending')}
          onPress={() => stateGo({ type: 'root.landing', payload: { mode: 'fixed-lending' } })}
        />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ link: { paddingBottom: 24 } });
