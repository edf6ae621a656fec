import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { ContactSupportV2 } from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { usePageTitle } from '@/navigation/location/usePageTitle';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { Status } from '@/ui/kit/Status';
import { VText } from '@/ui/kit/VText';
import { SectionCard } from './SectionCard';
import { useSettingsSections } from './sections';

interface Props {
  title: string;
  /** Of a setting that can be on or off: how it stands at the server. */
  isOn?: boolean;
  /** Stands at the end of the title's line. */
  action?: ReactNode;
  /** What people ask about this setting, in cards of its own. */
  aside?: ReactNode;
  testID?: string;
  children?: ReactNode;
}

/** The frame of every page that sets something. Large windows keep all settings in sight beside it. */
export function SettingsLayout({ title, isOn, action, aside, testID, children }: Props) {
  const sections = useSettingsSections();
  usePageTitle(title);
  // The phone's header has the title and the way back.
  const hasHead = isWeb || isOn !== undefined || Boolean(action);
  return (
    <Container testID={testID}>
      <View style={styles.page}>
        <Row>
          {useLgScreen() && (
            <Col lg={3}>
              {sections.map(section => (
                <SectionCard key={section.name} section={section} />
              ))}
            </Col>
          )}
          <Col xs={12} lg={6}>
            <Card style={styles.setting}>
              {hasHead && (
                <View style={styles.head}>
                  {isWeb && (
                    <>
                      <BackToSettings />
                      <VText type="h4" heading={2} style={styles.title}>
                        {title}
                      </VText>
                    </>
                  )}
                  {isOn !== undefined && (
                    <View>
                      <Status type={isOn ? 'completed' : 'off'} text={translate(isOn ? 'setting_on' : 'setting_off')} />
                    </View>
                  )}
                  {action && <View style={styles.action}>{action}</View>}
                </View>
              )}
              {children}
            </Card>
          </Col>
          <Col xs={12} lg={3}>
            {aside}
            <ContactSupportV2 />
          </Col>
        </Row>
      </View>
    </Container>
  );
}

const BackToSettings = () => (
  <Pressable {...usePageLink({ type: 'root.settings' })} aria-label={translate('back')} style={styles.back}>
    <Icon name="back" size={20} />
  </Pressable>
);

const styles = StyleSheet.create({
  // The website's heading brings its own room.
  page: { paddingTop: isWeb ? 0 : 12 },
  setting: { gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  title: { flexShrink: 1 },
  action: { marginLeft: 'auto' },
  back: { width: 44, height: 44, marginLeft: -12, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
});
