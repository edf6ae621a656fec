/*
 * Ties the address to the one post that the store holds. A new id triggers a load, and the stored
 * post is passed on only when its id matches the address. Until then the view gets null, so a post
 * read earlier never shows under the wrong address.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setTranslated } from '@/core/env';
import { useUpdate } from '@/core/hooks';
import type { PageProps } from '@/core/location/records';
import { translate } from '@/i18n';
import { useRouteLocation } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { useKeptArticle } from '@/platform/useKeptArticle';
import { useNotIndexed } from '@/platform/useNotIndexed';
import { loadPost } from './actions';
import { PostPageView } from './PostPageView';
import { postDetailsSlice } from './slice';

/** The post that the address names. */
export function PostDetailsContainer({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const isFocused = useContext(FocusedContext);
  const { pathname } = useRouteLocation();
  const { canonical } = match.params;
  const id = String(match.params.id); // a text in an address, a number in a link
  const { post, loading, hasError, notFound } = useSelector(postDetailsSlice.select);
  // Both sides are texts, so a stored 42 equals "42" from the address. With no post, the left side
  // is "undefined".
  const isThis = String(post?.id) === id;
  // The id comes after the spread so that its text form replaces a numeric one.
  const load = () => void dispatch(loadPost({ ...match.params, id, canonical }));

  useNotIndexed(hasError && notFound);
  useKeptArticle(!isThis && !hasError);
  useEffect(load, [id]);
  // Another post was read above this one.
  useUpdate(() => {
    // Coming back to this screen reloads only if the store now holds a different post.
    if (isFocused && !isThis) load();
  }, [isFocused]);
  useEffect(() => {
    // Waiting for focus keeps a screen underneath from setting its title over that of the one
    // being read.
    if (isThis && isFocused && post) setTranslated(post.title);
  }, [isThis && post, isFocused, pathname]);

  return (
    <PostPageView
      post={isThis ? post : null}
      loading={loading}
      error={hasError && !isThis && translate('post_getting_error')}
      notFound={hasError && notFound}
      onReload={load}
    />
  );
}
