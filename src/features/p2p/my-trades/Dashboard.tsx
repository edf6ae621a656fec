import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPublishedFeature, setTranslated } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';
import { LandingNavBar } from './nav-bar';
import { TabBar } from './TabBar';

interface DashboardProps {
  /** Names the page. */
  title: string;
  children: ReactNode;
}

/** The frame of everything that is one's own in the market. The newer views bring tabs of their own. */
export function Dashboard({ title, children }: DashboardProps) {
  const hasNewerViews = isPublishedFeature('p2p_my_ads_v2', useCurrentUser());
  useEffect(() => void setTranslated(title), [title]);
  return (
    <>
      <LandingNavBar />
      <Container>
        <View style={styles.page}>
          {isWeb && (
            <VText heading={1} type="h3">
              {title}
            </VText>
          )}
          {!hasNewerViews && <TabBar />}
          {children}
        </View>
      </Container>
    </>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
