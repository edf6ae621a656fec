import { useFormikContext } from 'formik';
import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { Content } from './fields/Content';
import { CoverImage } from './fields/CoverImage';
import { Description, Title } from './fields/texts';
import type { SubmitPostValues } from './values';

interface Props {
  loading?: boolean;
  onChange(values: SubmitPostValues): void;
}

/** The article's fields, and the button that sends it. */
export function SubmitPostForm({ loading, onChange }: Props) {
  const { values, submitForm, setValues } = useFormikContext<SubmitPostValues>();
  useUpdate(() => onChange(values), [values]);
  return (
    <VerticalLayout itemSpacing="lg">
      <Title />
      <Description />
      <Content />
      <CoverImage
        coverThumbUrl={values.coverThumbUrl}
        onUploadCoverSuccess={({ attachment_full_url, attachment_url = '', attachment_thumb_url }) => {
          const cover_image_url = attachment_full_url ?? attachment_url;
          void setValues(now => ({ ...now, cover_image_url, coverThumbUrl: attachment_thumb_url ?? cover_image_url }));
        }}
      />
      <Button fullWidth loading={loading} title={translate('submit_post_send')} onPress={() => void submitForm()} />
    </VerticalLayout>
  );
}
