import { Formik } from 'formik';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Callback } from '@/core/http';
import { selectUserId } from '@/core/session';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic';
import { Loading } from '@/ui/classic/Loading';
import { submitPost } from './actions';
import { getPostDraft, setPostDraft } from './draft';
import { SubmitPostForm } from './SubmitPostForm';
import { submitPostSlice } from './slice';
import { emptyForm, faultsOf, type SubmitPostValues } from './values';

/** Where a user writes an article for the forum. What they have begun is still there the next time. */
export function SubmitPost() {
  const author = useSelector(selectUserId);
  // Another user's form begins with what they wrote themselves.
  return author === undefined ? <Loading /> : <OwnArticle key={author} author={author} />;
}

function OwnArticle({ author }: { author: number }) {
  const dispatch = useDispatch();
  const { loading } = useSelector(submitPostSlice.select);
  const [draft, setDraft] = useState<SubmitPostValues>();
  const [countSent, setCountSent] = useState(0);
  useEffect(() => {
    void getPostDraft().then(({ author: owner, ...values }) =>
      setDraft({ ...emptyForm, ...(owner === author && values) }),
    );
  }, [author]);

  const beginAnew = () => {
    void setPostDraft({});
    setDraft(emptyForm);
    setCountSent(count => count + 1);
  };

  if (!draft) return <Loading />;
  return (
    <ContainerCompact>
      <PageHead title={translate('submit_post_heading')} />
      <Formik
        key={countSent} // nothing of the last article stays, its picture neither
        initialValues={draft}
        validate={faultsOf}
        onSubmit={({ coverThumbUrl: _, ...article }) => {
          const callback: Callback<unknown> = (...[isDone]) => {
            if (isDone) beginAnew();
          };
          dispatch(submitPost({ ...article, callback }));
        }}
      >
        <SubmitPostForm loading={loading} onChange={values => void setPostDraft({ ...values, author })} />
      </Formik>
    </ContainerCompact>
  );
}
