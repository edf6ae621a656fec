/*
 * Lists the sections of settings as cards, up to three in a row on large windows, below an intro
 * and the user's alerts. Until there is a current user, only a spinner is shown. The native app
 * also gets a heading and a logout button here.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { OwnAlerts } from '@/features/verification/alerts';
import { ContactSupportV2 } from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/classic/Col';
import { Loading } from '@/ui/classic/Loading';
import { Row } from '@/ui/classic/Row';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { SectionCard } from './SectionCard';
import { useSettingsSections } from './sections';

/** Everything that users can set for their own account. */
export function SettingsPage() {
  const stateGo = useStateGo();
  const sections = useSettingsSections();
  // The hooks above must stay ahead of this return, since React needs the same hooks in the same
  // order at each render, with a user or without.
  if (!useCurrentUser()) return <Loading />;
  return (
    <Container>
      <View testID="tab-section" style={styles.intro}>
        {/* The website has it above every page. */}
        {isNativeApp && (
          <VText type="h3" heading={1}>
            {translate('settings_title')}
          </VText>
        )}
        <VText type="l2" color="text600">
          {translate('settings_page_info')}
        </VText>
      </View>
      <OwnAlerts />
      <Row>
        {sections.map(section => (
          <Col key={section.name} xs={12} lg={4}>
            <SectionCard section={section} />
          </Col>
        ))}
      </Row>
      {isNativeApp && (
        <Button
          type="light"
          fullWidth
          title={translate('header_logout')}
          onPress={() => stateGo({ type: 'root.logout' })}
        />
      )}
      <ContactSupportV2 />
    </Container>
  );
}

/**
 * Only the app needs room above the intro, where its own heading stands.
 */
const styles = StyleSheet.create({ intro: { gap: 4, paddingTop: isNativeApp ? 12 : 0, paddingBottom: 12 } });
