/*
 * Loads the signed-in user's stored draft, puts it into a Formik form, and swaps the form for a
 * confirmation once the request has succeeded. The submit action carries a callback, which the
 * saga calls with the outcome, while the loading flag comes from the slice. Draft and sent flag
 * live in a component keyed by author, so a change of user starts both afresh.
 */
import { Formik } from 'formik';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import type { Callback } from '@/core/http';
import { selectUserId } from '@/core/session';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { scrollIntoView } from '@/ui/base/scrollIntoView';
import { ContainerCompact } from '@/ui/classic';
import { Loading } from '@/ui/classic/Loading';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { ArticleSent } from './ArticleSent';
import { submitPost } from './actions';
import { ownDraft, setPostDraft } from './draft';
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
  // Undefined until storage has answered. Formik takes its initial values when it mounts, so the
  // form must not be rendered before that.
  const [draft, setDraft] = useState<SubmitPostValues>();
  const [isSent, setSent] = useState(false);
  useEffect(() => void ownDraft(author).then(setDraft), [author]);
  const page = useRef<View>(null);
  useUpdate(() => scrollIntoView(page.current), [isSent]);

  if (!draft) return <Loading />;
  return (
    <ContainerCompact>
      <View ref={page}>
        <PageHead title={translate('submit_post_heading')} />
        {isSent ? (
          <ArticleSent onNext={() => setSent(false)} />
        ) : (
          <Formik
            initialValues={draft}
            validate={faultsOf}
            onSubmit={({ coverThumbUrl: _, ...article }) => {
              const callback: Callback<unknown> = (...[isDone]) => {
                // After a failure the form stays mounted with everything that was typed.
                if (!isDone) return;
                // Both copies of the draft have to go. The stored one would bring the sent article
                // back on the next visit, and the one in state would do so when Formik mounts
                // again after onNext.
                void setPostDraft({});
                setDraft(emptyForm);
                setSent(true);
              };
              dispatch(submitPost({ ...article, callback }));
            }}
          >
            <FormFields>
              <SubmitPostForm author={author} loading={loading} />
            </FormFields>
          </Formik>
        )}
      </View>
    </ContainerCompact>
  );
}
