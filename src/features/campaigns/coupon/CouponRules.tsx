/*
 * Renders the campaign's rules from Markdown and, if it has a video, a button that opens it in a
 * popup. Button and popup are rendered under the same condition, so the one does not appear
 * without the other.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { type VideoPopupHandle, VideoPopupView } from '@/ui/media';
import { MarkdownText } from '@/ui/shared/markdown/MarkdownText';
import type { CouponCampaign } from './records';

/** What a coupon of the campaign brings, and on which conditions. */
export function CouponRules({ campaign: { rules, video_url } }: { campaign: CouponCampaign }) {
  // The popup is opened through its handle, not through state. The ref is null until the popup is
  // mounted, hence the optional call in `onPress`.
  const video = useRef<VideoPopupHandle>(null);
  return (
    <Container>
      <View style={styles.rules}>
        <VText heading={2} type="h4">
          {translate('coupon_rules')}
        </VText>
        <MarkdownText text={rules} />
        {video_url && (
          <View style={styles.video}>
            <Button type="light" title={translate('coupon_video')} onPress={() => video.current?.show()} />
            <VideoPopupView ref={video} url={video_url} hideCancelButton hideConfirmButton />
          </View>
        )}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  rules: { alignSelf: 'center', width: '100%', maxWidth: 720, gap: 16, paddingVertical: 32 },
  video: { alignItems: 'flex-start' },
});
