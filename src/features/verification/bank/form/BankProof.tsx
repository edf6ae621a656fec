/*
 * Draws the second stage of the bank form, where a file is uploaded as proof. The address and name
 * of the upload are kept in the Formik values that BankVerificationForm owns, so they outlast this
 * component when the form goes back to the account. With an address the page shows the file and a
 * way to remove it, and without one it shows the upload.
 */
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { inSeries, translate } from '@/i18n';
import { FieldLabel } from '@/ui/classic/FieldLabel';
import { VButton } from '@/ui/classic/VButton';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { FileUpload } from '@/ui/shared/FileUpload';
import { VerificationPage } from '../../VerificationPage';
import { FormMessages } from './FormMessages';
import type { BankFormValues, StageProps } from './stage';

/** A picture or a recording that shows whose the account is. */
export function BankProof({ submitting, onNext, onBack }: StageProps) {
  const { values, setFieldValue } = useFormikContext<BankFormValues>();
  // The address alone decides what is shown and whether the button works. The name is only there
  // to be read.
  const { proof_attachment_url: address, proofName } = values;
  // Sets both values together, so that a name can't outlive its file: keep(null) also puts the
  // name back to ''. An upload answered without an address arrives as null too, and leaves the
  // upload in view.
  const keep = (uploaded: string | null, name = '') => {
    void setFieldValue('proof_attachment_url', uploaded);
    void setFieldValue('proofName', name);
  };
  return (
    <VerificationPage
      testID="bank-proof"
      title={translate('kyc_verify_bank')}
      onBack={onBack}
      nextStep={
        <Button
          fullWidth
          testID="bank-verification-verifier-confirm-btn"
          loading={submitting}
          disabled={!address}
          title={translate('verify')}
          onPress={onNext}
        />
      }
    >
      <FormMessages isNewTry />
      <FieldLabel size="lg" label={`${translate('bank_proof')} *`} />
      {address ? (
        <View style={styles.file}>
          <View style={styles.name}>
            <ExternalLink href={address}>{proofName}</ExternalLink>
          </View>
          <VButton
            outline
            size="xs"
            icon={<Icon name="delete" size={16} color="primaryA" />}
            accessibilityLabel={translate('bank_proof_remove')}
            onClick={() => keep(null)}
          />
        </View>
      ) : (
        <FileUpload
          type="document"
          takes={['image', 'heic', 'video']}
          onUploadSuccess={({ attachment_full_url = null, filename }) =>
            keep(attachment_full_url, filename ?? translate('bank_proof'))
          }
        />
      )}
      <Description />
    </VerificationPage>
  );
}

function Description() {
  // Images come before videos: jpg and png with mp4 read as "jpg, png, mp4".
  const extensions = inSeries([...useServerEnv('image_exts', []), ...useServerEnv('video_exts', [])]);
  // Both limits only fill in the text. Nothing in this component measures a file against them.
  const uploadImageSizeLimitInMB = useServerEnv('image_file_upload_size_limit_in_mb', 10);
  const uploadVideoSizeLimitInMB = useServerEnv('video_file_upload_size_limit_in_mb', 100);
  return translate('bank_proof_description', { extensions, uploadImageSizeLimitInMB, uploadVideoSizeLimitInMB });
}

/**
 * A long file name gives way, so the button to remove it keeps its place in the row.
 */
const styles = StyleSheet.create({
  file: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1 },
});
