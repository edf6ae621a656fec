/*
 * Connects the banners slice to the banner list. The withLoading wrapper is given onLoad, which
 * dispatches fetchBanners, and the slice's state comes back in as props.
 */
import { useDispatch, useSelector } from 'react-redux';
import { type LoadedList, withLoading } from '@/navigation';
import { fetchBanners } from './actions';
import { BannerList } from './BannerList';
import type { BannerRecord } from './records';
import { bannersSlice } from './slice';

interface Props extends LoadedList {
  isComing: boolean;
  banners: BannerRecord | null;
  onFollow?(): void;
}

/**
 * isComing is handed on under the name loading, because BannerList draws the placeholders itself.
 */
const Loaded = withLoading({ displayWhileLoading: true })(({ isComing, ...props }: Props) => (
  <BannerList {...props} loading={isComing} />
));

/** The operator's pictures, loaded when they are shown. Their place says that they are coming. */
export function BannersWithLoading({ onFollow }: Pick<Props, 'onFollow'>) {
  const dispatch = useDispatch();
  const { loading, error, banners } = useSelector(bannersSlice.select);
  return (
    <Loaded
      isComing={loading}
      error={error}
      banners={banners}
      onFollow={onFollow}
      onLoad={() => void dispatch(fetchBanners())}
    />
  );
}
