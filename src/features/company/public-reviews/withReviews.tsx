import type { ComponentType } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withLoading } from '@/navigation';
import { fetchPublicReviews } from './actions';
import { publicReviewsSlice } from './slice';

/** Loads what people say about us, for a block that shows it. */
export function withReviews(View: ComponentType) {
  const Loaded = withLoading()(() => <View />);
  return function PublicReviews() {
    const dispatch = useDispatch();
    const { loading, error } = useSelector(publicReviewsSlice.select);
    return <Loaded loading={loading} error={error} onLoad={() => dispatch(fetchPublicReviews())} />;
  };
}
