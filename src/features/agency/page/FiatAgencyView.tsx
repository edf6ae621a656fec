/*
 * Lays out the agency page: notices first, then the title with the tabs, then the content of the
 * chosen group. The group and the user come from outside; tabs and content get the same group, so
 * they change together.
 */
import { StyleSheet, View } from 'react-native';
import { currentFiatToken, toUpperCase } from '@/core/amounts';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { NoticeMessages } from '@/navigation/notices';
import { Container } from '@/ui/base/Container';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { FiatAgencyGroupContent } from './FiatAgencyGroupContent';
import { FiatAgencyGroupTabs } from './FiatAgencyGroupTabs';
import type { FiatAgencyGroup } from './groups';

interface FiatAgencyViewProps {
  group: FiatAgencyGroup;
  /**
   * Undefined means signed out: the content gets this as isSignedIn, while the tabs get the record
   * itself, since one of them depends on a field in it.
   */
  currentUser?: CurrentUserRecord;
  /**
   * Matters for the general group alone.
   */
  hasNewLanding: boolean;
}

export const FiatAgencyView = withComponentMemo(
  ({ group, currentUser, hasNewLanding }: FiatAgencyViewProps) => (
    <>
      <Container>
        <NoticeMessages places={['fiat_agency']} />
      </Container>
      <View style={styles.page}>
        <Container>
          <PageHead title={translate('fiat_agency', { currency: toUpperCase(currentFiatToken()) })} />
          <FiatAgencyGroupTabs group={group} currentUser={currentUser} />
        </Container>
        <FiatAgencyGroupContent group={group} isSignedIn={currentUser !== undefined} hasNewLanding={hasNewLanding} />
      </View>
    </>
  ),
  'FiatAgencyView',
);

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 24 } });
