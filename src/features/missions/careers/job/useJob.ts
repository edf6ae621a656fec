/*
 * Gets one job by its slug and reports how its load stands. The slice has room for a single job,
 * shared by all pages that read one, so the hook checks whose job is there and asks again when its
 * own has been replaced.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setTranslated } from '@/core/env';
import { useUpdate } from '@/core/hooks';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isNativeApp } from '@/platform/target';
import { useKeptArticle } from '@/platform/useKeptArticle';
import { fetchJobItemDetail } from '../actions';
import type { JobItem } from '../records';
import { jobItemDetailSlice } from './slice';

/** The job that the page's address names. */
export function useJob(slug: string) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const { loading, error, notFound, detail } = useSelector(jobItemDetailSlice.select);
  // The empty detail has no slug, so it matches no page either.
  const jobItem = detail.slug === slug ? (detail as JobItem) : undefined;
  const onReload = () => void dispatch(fetchJobItemDetail.request({ slug }));
  useEffect(onReload, [dispatch, slug]);
  // Another job was read above this one.
  useUpdate(() => {
    // Coming back to the front costs no request while the slice still holds this job.
    if (isInFront && !jobItem) onReload();
  }, [isInFront]);
  // Messages missed during a break in the connection matter only after a failed load, which is
  // then tried again.
  useMissedMessages(() => void (error && onReload()));

  useKeptArticle(!jobItem && !error);
  const title = jobItem?.job_title;
  useEffect(() => {
    if (title && !isNativeApp) setTranslated(title); // the phone's header has no room for it
  }, [title]);
  return { jobItem, loading, loaded: jobItem, error, notFound, onReload };
}
