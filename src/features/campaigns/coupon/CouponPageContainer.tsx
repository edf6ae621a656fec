/*
 * Connects the route's slug and the coupon slice to the page, and supplies the callback that
 * fetches the campaign.
 */
import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PageProps } from '@/navigation';
import { fetchCouponCampaign } from './actions';
import { CouponPageWithLoading } from './CouponPage';
import { coupon } from './slice';

export function CouponPageContainer({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const slug = String(match.params.slug ?? '');
  // The slice can still hold the campaign of the previous address, so it is passed on only when
  // its slug matches.
  const { loading, error, campaign, isMissing } = useSelector(coupon.select);
  return (
    <CouponPageWithLoading
      {...{ loading, error, isMissing }}
      campaign={campaign?.slug === slug ? campaign : null}
      filters={useMemo(() => ({ slug }), [slug])}
      onLoad={() => void dispatch(fetchCouponCampaign({ slug }))}
    />
  );
}
