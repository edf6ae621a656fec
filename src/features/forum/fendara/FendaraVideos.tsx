/*
 * Reads video addresses and a channel link from a JSON setting and shows one player per address,
 * then the link. With no addresses it renders nothing, heading included.
 */
import { View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { settings } from '@/platform/settings';
import { Col } from '@/ui/classic/Col';
import { Hr } from '@/ui/classic/Hr';
import { Row } from '@/ui/classic/Row';
import { Video } from '@/ui/classic/Video';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { ListTitle } from './ListTitle';

/** The same lessons to watch. A build that knows no videos says nothing of them. */
export function FendaraVideos() {
  const country = useServerEnv('current_country');
  // The setting must hold valid JSON, since `JSON.parse` throws on anything else and the render
  // would fail with it. `{}` is enough to say that there are no videos.
  const { videos = [], channel }: { videos?: string[]; channel?: string } = JSON.parse(settings.VIDEO_URLS);
  // Stands after the hook, which has to run on each render.
  if (videos.length === 0) return null;
  return (
    <View testID="fendara-landing-videos">
      <ListTitle title={translate('videos')} />
      <Hr />
      <Row verticalSpacing="lg">
        {videos.map(url => (
          <Col key={url} lg={4}>
            <Video url={url} lang={country} />
          </Col>
        ))}
      </Row>
      <Hr />
      <ExternalLink variant="none" href={channel}>
        <VText size={16} color="primaryA">
          {translate('view_all')}
        </VText>
      </ExternalLink>
    </View>
  );
}
