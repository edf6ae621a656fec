import { memo } from 'react';
import { View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { hasNoticeMessages } from '@/core/notices/getNoticeMessages';
import { Container } from '@/ui/base/Container';
import { later } from '@/ui/shared/later';
import { MarketBoard } from './market/MarketBoard';

const Notices = later(async () => (await import('@/core/notices')).NoticeMessages, <View style={{ height: 44 }} />);

export const LandingContainer = memo(function LandingContainer() {
  useServerEnv('notice_msgs');
  return (
    <>
      {hasNoticeMessages(['global']) && (
        <Container>
          <View style={{ paddingTop: 12 }}>
            <Notices places={['global']} isCarousel />
          </View>
        </Container>
      )}
      <MarketBoard />
    </>
  );
});
