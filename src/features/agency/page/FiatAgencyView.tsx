import { StyleSheet, View } from 'react-native';
import { currentFiatToken, toUpperCase } from '@/core/amounts';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { hasNoticeMessages, NoticeMessages } from '@/navigation/notices';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { FiatAgencyGroupContent } from './FiatAgencyGroupContent';
import { FiatAgencyGroupTabs } from './FiatAgencyGroupTabs';
import type { FiatAgencyGroup } from './groups';

interface FiatAgencyViewProps {
  group: FiatAgencyGroup;
  currentUser?: CurrentUserRecord;
  hasNewLanding: boolean;
}

export const FiatAgencyView = withComponentMemo(({ group, currentUser, hasNewLanding }: FiatAgencyViewProps) => {
  const isSignedIn = currentUser !== undefined;
  return (
    <>
      <Container>{hasNoticeMessages(['fiat_agency']) && <NoticeMessages places={['fiat_agency']} />}</Container>
      <Space size="4x" />
      <View style={styles.page}>
        <Container>
          {isWeb && (
            <VText type="h3" heading={1}>
              {translate('fiat_agency', { currency: toUpperCase(currentFiatToken()) })}
            </VText>
          )}
          <FiatAgencyGroupTabs group={group} isSignedIn={isSignedIn} />
        </Container>
        <FiatAgencyGroupContent group={group} isSignedIn={isSignedIn} hasNewLanding={hasNewLanding} />
      </View>
    </>
  );
}, 'FiatAgencyView');

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 24 } });
