/*
 * Lets a reader send a file as their application and shows how it stands. Two sources tell whether
 * they have applied: the application in the offer, and a local flag raised after an upload. The
 * flag bridges the time until the offer brings the application, which then supplies the status.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { noticeSuccess } from '@/core/toast';
import { translate, withColon } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { IconWithText } from '@/ui/classic/IconWithText';
import { Message } from '@/ui/classic/Message';
import { VText } from '@/ui/kit/VText';
import { FileUpload } from '@/ui/shared/FileUpload';
import type { MissionOfferApplication } from '../../records';
import { ApplicationStatus } from './ApplicationStatus';

interface Props {
  missionOfferId: number;
  currentUserApplication?: MissionOfferApplication;
}

/** Whoever wants to do it sends a file, then reads here what became of it. Until that is known they can send another. */
export function UploadApplication({ missionOfferId, currentUserApplication }: Props) {
  const [isUploaded, setUploaded] = useState(false);
  const hasApplied = isUploaded || currentUserApplication !== undefined;
  // A missing application counts as reviewing. So right after a first upload hasApplied is true
  // and isDecided false, and the status and the upload field are both shown. With approved or
  // rejected the field goes away.
  const isDecided = (currentUserApplication?.status ?? 'reviewing') !== 'reviewing';
  // Runs after a second file too, when the flag is already true and only the notice is new.
  const finish = () => {
    setUploaded(true);
    noticeSuccess(translate('action_verification_submitted'));
  };
  return (
    <View style={styles.part}>
      {hasApplied && (
        <>
          <IconWithText icon="ok-circled" iconProps={{ color: 'green500' }}>
            {translate('uploaded')}
          </IconWithText>
          <ApplicationStatus application={currentUserApplication} />
        </>
      )}
      {!isDecided && (
        <>
          <VText type="l2" bold={!hasApplied}>
            {hasApplied ? translate('mission_offer_other_file') : withColon(translate('mission_offer_upload_proof'))}
          </VText>
          <FileUpload
            testID="upload-application"
            type="document"
            takes={['image', 'pdf', 'video']}
            path="/api/v1/mission_offer_applications"
            extraData={{ mission_offer_id: String(missionOfferId) }}
            fileNameField="attachment"
            onUploadSuccess={finish}
          />
        </>
      )}
      {!hasApplied && (
        <Alert>
          <Message message={translate('mission_offer_uploaded_files')} />
        </Alert>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ part: { gap: 12 } });
