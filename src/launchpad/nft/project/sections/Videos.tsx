import { View } from 'react-native';
import { Video } from '@/ui/components/Video';
import { VText } from '@/ui/kit/VText';
import { STATUS } from '../../constants';
import { videoLink } from '../../pieces/videoLink';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { useOpenProject } from '../useOpenProject';

const frame = { width: '100%', maxWidth: 1024, maxHeight: 400, overflow: 'hidden' } as const;

/** The trailer, which before the sale has a button of its own, and a talk with the people behind the project. */
export function Videos() {
  const t = useArtuvoTranslate();
  const { status, videoDemoId, videoInterviewId } = useOpenProject();
  return (
    <>
      {videoDemoId && status !== STATUS.COMING_SOON && (
        <View style={{ gap: 12 }}>
          <VText size={24} bold heading={2}>
            {t('projects.trailer')}
          </VText>
          <DemoClip url={videoLink(videoDemoId)} />
        </View>
      )}
      {videoInterviewId && (
        <View style={{ gap: 12 }}>
          <VText size={24} bold heading={2}>
            {t('projects.interview')}
          </VText>
          <InterviewClip url={videoLink(videoInterviewId)} />
        </View>
      )}
    </>
  );
}

const DemoClip = ({ url }: { url: string }) => (
  <View style={frame}>
    <Video url={url} useIframeOnNative />
  </View>
);

const InterviewClip = ({ url }: { url: string }) => (
  <View style={frame}>
    <Video url={url} />
  </View>
);
