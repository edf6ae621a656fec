import { View } from 'react-native';
import { Video } from '@/ui/classic/Video';
import { STATUS } from '../../constants';
import { Titled } from '../../pieces/Titled';
import { videoLink } from '../../pieces/videoLink';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { Pair } from '../Pair';
import { useOpenProject } from '../useOpenProject';

/** The trailer, which before the sale has a button of its own, and a talk with the people behind the project. */
export function Videos() {
  const t = useArtuvoTranslate();
  const { status, videoDemoId, videoInterviewId } = useOpenProject();
  const trailer = videoDemoId && status !== STATUS.COMING_SOON && (
    <Titled title={t('projects.trailer')}>
      <DemoClip url={videoLink(videoDemoId)} />
    </Titled>
  );
  const interview = videoInterviewId && (
    <Titled title={t('projects.interview')}>
      <InterviewClip url={videoLink(videoInterviewId)} />
    </Titled>
  );
  return trailer && interview ? <Pair first={trailer} second={interview} /> : trailer || interview || null;
}

/** A video is never higher than 400, and whole: its controls are at its lower edge. */
const frame = { width: '100%', maxWidth: (400 * 16) / 9 } as const;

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
