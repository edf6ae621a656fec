import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { LearningAnnouncementsPostsList } from '../posts-list';
import { loadPostSeriesList, usePostSeries } from '../series';
import { SeriesLessons } from './SeriesLessons';

/** The names of the series, from the first lesson on. What else there is stands in the list of all lessons. */
const levels = {
  'fendara-basic': () => translate('fendara_basic'),
  'fendara-intermediate': () => translate('fendara_series_intermediate'),
  'fendara-advance': () => translate('fendara_advance'),
  'fendara-zorv-feature': () => translate('fendara_zorv_feature'),
};

/** The lessons, by what somebody knows already. */
export function FendaraMainSeries() {
  const dispatch = useDispatch();
  const all = usePostSeries();
  useEffect(() => void dispatch(loadPostSeriesList()), [dispatch]);
  const lessons = Object.entries(levels).flatMap(([slug, name]) => {
    const series = all.find(one => one.slug === slug);
    return series ? <SeriesLessons key={slug} name={name()} series={series} /> : [];
  });
  if (lessons.length === 0) return <LearningAnnouncementsPostsList postGroup="fendara" />;
  return <VerticalLayout itemSpacing="xxl">{lessons}</VerticalLayout>;
}
