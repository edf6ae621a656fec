/*
 * Shows the picture or the video a document field holds at the moment, with the progress below it
 * while it is sent and a label once it has arrived. It keeps no state: the chosen file and its
 * status come from the useUpload of the parent, the earlier address from value.
 */
import { Image, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VideoFile } from '@/platform/VideoFile';
import { VideoFrame } from '@/ui/base/VideoFrame';
import { ProgressBar } from '@/ui/classic/ProgressBar';
import { COLORS } from '@/ui/kit/config/colors';
import { Status } from '@/ui/kit/Status';
import type { useUpload } from './useUpload';

interface DocumentPreviewProps {
  /**
   * The very object the parent got from useUpload. Calling the hook here again would give a
   * second, separate file and status.
   */
  upload: ReturnType<typeof useUpload>;
  value?: string;
}

/** What the reviewers will see, and whether it has reached them. */
export function DocumentPreview({ upload, value }: DocumentPreviewProps) {
  const { file, media, status, percentage } = upload;
  // A file just chosen goes before what was uploaded earlier. With neither, or with an empty
  // address, there is nothing to draw.
  const address = file?.address ?? value;
  if (!address) return null;
  // An earlier address counts as arrived only while no new file is chosen. A file whose sending
  // failed is still in the preview, with status 'failed', and so gets no label.
  const hasArrived = status === 'sent' || (!file && Boolean(value));
  return (
    <View style={styles.place}>
      {media === 'video' ? (
        <VideoFrame>
          <VideoFile address={address} title={translate('document_your_video')} />
        </VideoFrame>
      ) : (
        <Image
          source={{ uri: address }}
          alt={translate('document_your_photo')}
          resizeMode="contain"
          style={styles.picture}
        />
      )}
      {status === 'sending' && (
        <View style={styles.sending}>
          <ProgressBar value={percentage}>{translate('document_sending')}</ProgressBar>
        </View>
      )}
      {hasArrived && (
        <View role="status" style={styles.arrived}>
          <Status type="completed" text={translate('document_uploaded')} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.gray50,
  },
  picture: { width: '100%', height: 220 },
  sending: { padding: 8 },
  arrived: { padding: 8 },
});
