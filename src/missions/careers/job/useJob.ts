/*
 * Fetches the job for a slug and gives the page its record, its loading state and a way to try
 * again.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setTranslated } from '@/core/env';
import { useMissedMessages } from '@/core/socket';
import { isNativeApp } from '@/platform/target';
import { fetchJobItemDetail } from '../actions';
import type { JobItem } from '../records';
import { jobItemDetailSlice } from './slice';

/** The job that the page's address names. */
export function useJob(slug: string) {
  const dispatch = useDispatch();
  const { loading, error, notFound, detail } = useSelector(jobItemDetailSlice.select);
  const onReload = () => void dispatch(fetchJobItemDetail.request({ slug }));
  useEffect(onReload, [dispatch, slug]);
  // Only a failed fetch is repeated here; a job that is already shown is left alone.
  useMissedMessages(() => void (error && onReload()));

  // The slice holds one job at a time, perhaps still the previous one. Comparing slugs keeps it
  // off this page.
  const jobItem = detail.slug === slug ? (detail as JobItem) : undefined;
  const title = jobItem?.job_title;
  useEffect(() => {
    if (title && !isNativeApp) setTranslated(title); // the phone's header has no room for it
  }, [title]);
  return { jobItem, loading, loaded: jobItem, error, notFound, onReload };
}
