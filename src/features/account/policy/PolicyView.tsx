import { StyleSheet, View } from 'react-native';
import { sendEventLog } from '@/core/analytics';
import { formatDate, parseMoment } from '@/core/dates';
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Section } from '@/ui/classic/Section';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { NavTabs } from './NavTabs';
import { PolicyContent } from './PolicyContent';
import { type PolicyPage, policyOf } from './pages';

interface Props {
  page: PolicyPage;
  version?: string;
  updatedAt?: string;
  isLoggedIn: boolean;
  /** Set while a login waits for the reader to agree. */
  loginToken?: string;
  submitting: boolean;
  onAgree: (loginToken: string) => void;
}

export function PolicyView({ page, version = '', updatedAt, isLoggedIn, loginToken, submitting, onAgree }: Props) {
  const wide = useLgScreen();
  return (
    <>
      <Section size="sm" testID="policy-container">
        <Row>
          <Col lg={10} offsetLg={1}>
            <VerticalLayout itemSpacing="xl">
              <NavTabs page={page} loginToken={loginToken} />
              <View role="heading" aria-level={1}>
                <VText type="h2" size={wide ? 40 : 24} align="center">
                  {translate(policyOf(page).title)}
                </VText>
              </View>
              <VText color="text600" align="center">
                {translate('version', { version })}
                {' - '}
                {translate('effective_date', { effectiveDate: formatDate(parseMoment(updatedAt)?.unix() ?? 0) })}
              </VText>
              <View style={styles.paper}>
                <PolicyContent page={page} />
              </View>
              {loginToken && (
                <Button
                  align="center"
                  testID="policy-agreement-button"
                  title={translate('i_have_read_and_agree')}
                  loading={submitting}
                  onPress={() => {
                    sendEventLog('Agree Login Policy');
                    onAgree(loginToken);
                  }}
                />
              )}
              {isLoggedIn && (
                <View style={styles.agreed}>
                  <VText>{translate('i_have_read_and_agree')}</VText>
                  <Icon name="check" size={20} color="green500" />
                </View>
              )}
            </VerticalLayout>
          </Col>
        </Row>
      </Section>
      <View style={styles.end} />
    </>
  );
}

const styles = StyleSheet.create({
  paper: { padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  agreed: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  end: { height: 60 },
});
