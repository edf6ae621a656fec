/*
 * Lays out one policy document: the switch on top, then title, version and date, the scrolling
 * text, and below it what the reader can do or has done. It keeps no state of its own. The page
 * name picks both title and text through `policyOf`, so the two belong to the same document.
 */
import { StyleSheet, View } from 'react-native';
import { sendEventLog } from '@/core/analytics';
import { formatDate, parseMoment } from '@/core/dates';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { Reading } from '@/ui/shared/Reading';
import { NavTabs } from './NavTabs';
import { PolicyContent } from './PolicyContent';
import { type PolicyPage, policyOf } from './pages';

interface Props {
  page: PolicyPage;
  version?: string;
  /**
   * Parsed and handed to `formatDate` as unix seconds.
   */
  updatedAt?: string;
  /** The reader has agreed to this document, as it is now. */
  isAgreed: boolean;
  /** Set while a login waits for the reader to agree. */
  loginToken?: string;
  /**
   * Shows the button as loading; the switch between documents stays usable meanwhile.
   */
  submitting: boolean;
  /**
   * Gets back the same token that came in as `loginToken`; the button exists only where there is
   * one, so it is never empty.
   */
  onAgree: (loginToken: string) => void;
}

/**
 * Button and check mark depend on different things: the button on a waiting login, the mark on an
 * agreement already given. A signed-in reader of 'terms' who has agreed and brings no token sees
 * only the mark; the same reader sees neither on 'trading'.
 */
export function PolicyView({ page, version = '', updatedAt, isAgreed, loginToken, submitting, onAgree }: Props) {
  return (
    <>
      <View style={styles.documents}>
        <Container>
          <View style={styles.tabs}>
            <NavTabs page={page} loginToken={loginToken} />
          </View>
        </Container>
      </View>
      <Container testID="policy-container">
        <PageHead title={translate(policyOf(page).title)} />
        <Reading>
          <VText color="text600">
            {translate('version', { version })}
            {' - '}
            {translate('effective_date', { effectiveDate: formatDate(parseMoment(updatedAt)?.unix() ?? 0) })}
          </VText>
          <View style={styles.paper}>
            <PolicyContent page={page} />
          </View>
          {loginToken && (
            <Button
              testID="policy-agreement-button"
              title={translate('i_have_read_and_agree')}
              loading={submitting}
              onPress={() => {
                // Logged before the agreement is sent, so it counts presses and not agreements
                // that the server has accepted.
                sendEventLog('Agree Login Policy');
                onAgree(loginToken);
              }}
            />
          )}
          {isAgreed && (
            <View style={styles.agreed}>
              <VText>{translate('i_have_read_and_agree')}</VText>
              <Icon name="check" size={20} color="green500" />
            </View>
          )}
        </Reading>
      </Container>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { minHeight: 48, justifyContent: 'center' },
  documents: { borderBottomWidth: 1, borderBottomColor: COLORS.gray200, backgroundColor: COLORS.white },
  paper: { padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  agreed: { flexDirection: 'row', gap: 8 },
});
