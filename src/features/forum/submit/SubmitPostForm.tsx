import { useFormikContext } from 'formik';
import { useEffect } from 'react';
import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { whenStoredElsewhere } from '@/platform/storage';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { ownDraft, setPostDraft } from './draft';
import { Content } from './fields/Content';
import { CoverImage } from './fields/CoverImage';
import { Description, Title } from './fields/texts';
import { POST_DRAFT } from './records';
import type { SubmitPostValues } from './values';

/** The article's fields, and the button that sends it. All tabs of an author show the same draft. */
export function SubmitPostForm({ author, loading }: { author: number; loading?: boolean }) {
  const { values, initialValues, resetForm, submitForm } = useFormikContext<SubmitPostValues>();
  useUpdate(() => {
    // What came from another tab is stored already, and may be older than what is typed there by now.
    if (values !== initialValues) void setPostDraft({ ...values, author });
  }, [values]);
  useEffect(
    () => whenStoredElsewhere(POST_DRAFT, () => void ownDraft(author).then(typed => resetForm({ values: typed }))),
    [author, resetForm],
  );
  return (
    <VerticalLayout itemSpacing="lg">
      <Title />
      <Description />
      <Content />
      <CoverImage />
      <Button
        fullWidth
        loading={loading === true}
        title={translate('submit_post_send')}
        onPress={() => void submitForm()}
      />
    </VerticalLayout>
  );
}
