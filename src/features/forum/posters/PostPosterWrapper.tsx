import { type ComponentType, type ReactNode, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { countClick } from '../click-statistics/actions';
import { fetchPostPoster } from './actions';
import { PostPoster } from './PostPoster';
import { postPosterSlice } from './slice';

// Without a poster a post is whole too: a failure is not worth a word.
const Poster = withSimpleLoading(PostPoster);

/** The operator's picture beside a post. */
export function PostPosterWrapper({ wrapper: Wrapper = View }: { wrapper?: ComponentType<{ children?: ReactNode }> }) {
  const dispatch = useDispatch();
  const { loading, data } = useSelector(postPosterSlice.select);
  // Before anything is seen: the poster of the post before must not flash up.
  useLayoutEffect(() => void dispatch(fetchPostPoster()), [dispatch]);
  return (
    <Wrapper>
      <Poster loading={loading} postPoster={data} countClick={click => dispatch(countClick(click))} />
    </Wrapper>
  );
}
