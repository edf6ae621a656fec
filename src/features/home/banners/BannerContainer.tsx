import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { countClick } from '@/features/forum/click-statistics/actions';
import { BannersWithLoading } from './BannersWithLoading';

/** The same pictures on other pages, where the operator wants to know whether anybody follows them. */
export function BannerContainer() {
  const dispatch = useDispatch();
  const language = useServerEnv('locale', '');
  return <BannersWithLoading onFollow={() => dispatch(countClick({ place: 'mkt_banner', language }))} />;
}
