/*
 * Uploads a cover picture and keeps two addresses for it in the form. One is sent with the
 * article; the thumbnail drives the preview and tells the uploader whether there is a file.
 */
import { useFormikContext } from 'formik';
import { translate } from '@/i18n';
import { FieldLabel } from '@/ui/classic/FieldLabel';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VImage } from '@/ui/classic/VImage';
import { FileUpload } from '@/ui/shared/FileUpload';
import type { SubmitPostValues } from '../values';

/** The picture above the article. */
export function CoverImage() {
  const { values, setValues } = useFormikContext<SubmitPostValues>();
  const { coverThumbUrl } = values;
  // Both addresses change in one update built on the form's current values, so text typed during
  // an upload isn't lost. Without a thumbnail the first address serves twice: keep('/a.png') sets
  // both to '/a.png', and keep('') clears both.
  const keep = (cover_image_url: string, thumb = cover_image_url) =>
    void setValues(now => ({ ...now, cover_image_url, coverThumbUrl: thumb }));
  return (
    <VerticalLayout itemSpacing="md">
      <FieldLabel label={translate('submit_post_field_cover_image')} size="lg" />
      <FileUpload
        extraData={{ type: 'post' }}
        hasFile={coverThumbUrl !== ''}
        onUploadSuccess={({ attachment_full_url, attachment_url = '', attachment_thumb_url }) =>
          keep(attachment_full_url ?? attachment_url, attachment_thumb_url)
        }
        onRemove={() => keep('')}
      />
      {coverThumbUrl && (
        <VImage testID="post-submission-preview-cover-image" src={coverThumbUrl} height={160} borderRadius={4} />
      )}
    </VerticalLayout>
  );
}
