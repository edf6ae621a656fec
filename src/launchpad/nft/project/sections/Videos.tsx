import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Video } from '@/ui/components/Video';
import { VText } from '@/ui/kit/VText';
import { STATUS } from '../../constants';
import { videoLink } from '../../pieces/videoLink';
import type { NftText } from '../../translator/keys';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { Pair } from '../Pair';
import { useOpenProject } from '../useOpenProject';

/** The trailer, which before the sale has a button of its own, and a talk with the people behind the project. */
export function Videos() {
  const { status, videoDemoId, videoInterviewId } = useOpenProject();
  const trailer = videoDemoId && status !== STATUS.COMING_SOON && (
    <Clip title="projects.trailer">
      <DemoClip url={videoLink(videoDemoId)} />
    </Clip>
  );
  const interview = videoInterviewId && (
    <Clip title="projects.interview">
      <InterviewClip url={videoLink(videoInterviewId)} />
    </Clip>
  );
  return trailer && interview ? <Pair first={trailer} second={interview} /> : trailer || interview || null;
}

const Clip = ({ title, children }: { title: NftText; children: ReactNode }) => (
  <View style={{ gap: 12 }}>
    <VText size={24} bold heading={2}>
      {useArtuvoTranslate()(title)}
    </VText>
    {children}
  </View>
);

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
