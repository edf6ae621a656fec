import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPublishedFeature } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { LandingNavBar } from './nav-bar';
import { TabBar } from './TabBar';

interface DashboardProps {
  /** Names the page. */
  title: string;
  /** What creates something here, beside the title. */
  action?: ReactNode;
  children: ReactNode;
}

/** The frame of everything that is one's own in the market. The newer views bring tabs of their own. */
export function Dashboard({ title, action, children }: DashboardProps) {
  const hasNewerViews = isPublishedFeature('p2p_my_ads_v2', useCurrentUser());
  return (
    <>
      <LandingNavBar />
      <Container>
        <PageHead title={title}>{action}</PageHead>
        <View style={styles.page}>
          {!hasNewerViews && <TabBar />}
          {children}
        </View>
      </Container>
    </>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 16 } });
