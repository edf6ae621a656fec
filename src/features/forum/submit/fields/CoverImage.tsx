import type { UploadAnswer } from '@/core/file-upload/records';
import { translate } from '@/i18n';
import { FieldLabel } from '@/ui/classic/FieldLabel';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VImage } from '@/ui/classic/VImage';
import { FileUpload } from '@/ui/shared/FileUpload';

interface Props {
  coverThumbUrl?: string;
  onUploadCoverSuccess(answer: UploadAnswer): void;
}

/** The picture above the article. */
export const CoverImage = ({ coverThumbUrl, onUploadCoverSuccess }: Props) => (
  <VerticalLayout itemSpacing="md">
    <FieldLabel label={translate('submit_post_field_cover_image')} size="lg" />
    <FileUpload extraData={{ type: 'post' }} onUploadSuccess={onUploadCoverSuccess} />
    {coverThumbUrl && (
      <VImage testID="post-submission-preview-cover-image" src={coverThumbUrl} height={160} borderRadius={4} />
    )}
  </VerticalLayout>
);
