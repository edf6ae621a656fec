/*
 * Shows a taken picture with a button to take it again and one to send it. After the first drawing
 * `lookAtPicture` examines the file, and `pictureDoubt` turns its facts into a text or nothing. A
 * doubt doesn't block sending: it adds a warning, moves the emphasis to the retake button and
 * changes the title of the other.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { TakenPicture } from '@/platform/pictureCameraRecord';
import { lookAtPicture } from '@/platform/pictures';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { pictureDoubt } from '../../../pictureDoubt';
import { EkycAbsoluteView } from '../EkycAbsoluteView';
import { StepCard } from '../StepCard';
import { TwoButtons } from '../TwoButtons';
import { ViewLoading } from '../ViewLoading';

interface Props {
  picture: TakenPicture;
  title: string;
  isSending: boolean;
  onRetake(): void;
  onSend(): void;
}

/** Shows what the reviewers will see, before it leaves the phone. */
export function PicturePreview({ picture, title, isSending, onRetake, onSend }: Props) {
  // Undefined while the look is going on as well as when nothing is wrong, so the send button
  // starts out as the primary one.
  const [doubt, setDoubt] = useState<string>();
  useEffect(() => {
    lookAtPicture(picture).then(facts => setDoubt(facts && pictureDoubt(facts)));
  }, [picture]);
  return (
    <ViewLoading loading={isSending}>
      <EkycAbsoluteView
        footerComponent={
          <TwoButtons>
            <Button fullWidth type={doubt ? 'primary' : 'light'} title={translate('ekyc_retake')} onPress={onRetake} />
            <Button
              fullWidth
              type={doubt ? 'light' : 'primary'}
              title={translate(doubt ? 'document_send_anyway' : 'ekyc_use_photo')}
              onPress={onSend}
            />
          </TwoButtons>
        }
      >
        <StepCard title={title} description={translate('ekyc_check_photo')}>
          <Image
            source={{ uri: picture.address }}
            role="img"
            aria-label={translate('document_your_photo')}
            resizeMode="contain"
            style={styles.picture}
          />
          {doubt && (
            <Alert variant="warning">
              <View role="alert" style={styles.doubt}>
                <VText>{doubt}</VText>
              </View>
            </Alert>
          )}
        </StepCard>
      </EkycAbsoluteView>
    </ViewLoading>
  );
}

/**
 * The ratio equals `SHAPE` of the capture frame, so a picture cut to that frame fills the box: 300
 * wide gives about 211 high. Another shape is shown whole, with room left over.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1.42, borderRadius: 10 },
  doubt: { flexShrink: 1 },
});
