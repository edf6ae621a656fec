/*
 * Reads the stored draft first, then mounts the Formik form with it. Changes go back to the draft
 * together with the author's id, which decides at the next visit whether the draft may be shown.
 * Submitting goes through the store, whose slice supplies the loading flag, and a callback reports
 * the end.
 */
import { Formik } from 'formik';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Callback } from '@/core/http';
import { selectUserId } from '@/core/session';
import { ContainerCompact } from '@/ui/components';
import { Loading } from '@/ui/components/Loading';
import { submitPost } from './actions';
import { getPostDraft, setPostDraft } from './draft';
import { SubmitPostForm } from './SubmitPostForm';
import { submitPostSlice } from './slice';
import { emptyForm, faultsOf, type SubmitPostValues } from './values';

/** Where a user writes an article for the forum. What they have begun is still there the next time. */
export function SubmitPost() {
  const dispatch = useDispatch();
  const author = useSelector(selectUserId);
  const { loading } = useSelector(submitPostSlice.select);
  // Undefined until the draft has been read. Formik takes its initial values when it mounts, so
  // the form has to wait for them.
  const [draft, setDraft] = useState<SubmitPostValues>();
  useEffect(() => {
    // The empty form comes first and fills whatever the draft lacks. If another user wrote the
    // draft, the comparison gives false, and spreading false adds nothing, so the form starts
    // empty.
    void getPostDraft().then(({ author: owner, ...values }) =>
      setDraft({ ...emptyForm, ...(owner === author && values) }),
    );
  }, [author]);

  if (!draft) return <Loading />;
  return (
    <ContainerCompact>
      <Formik
        initialValues={draft}
        validate={faultsOf}
        onSubmit={({ coverThumbUrl: _, ...article }, { resetForm }) => {
          // After a failure the form is left as it is, so that the article can be sent again.
          const callback: Callback<unknown> = (...[isDone]) => {
            if (isDone) resetForm({ values: emptyForm });
          };
          // `coverThumbUrl` has been taken out of the values above and is not sent with the
          // article.
          dispatch(submitPost({ ...article, callback }));
        }}
      >
        <SubmitPostForm loading={loading} onChange={values => void setPostDraft({ ...values, author })} />
      </Formik>
    </ContainerCompact>
  );
}
