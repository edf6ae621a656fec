/*
 * Loads all series and lays them out in rows of three. The exported component passes the slice's
 * state and a load callback to a wrapper from withLoading, around the component that builds the
 * rows.
 */
import { Fragment } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Col } from '@/ui/classic/Col';
import { Hr } from '@/ui/classic/Hr';
import { Row } from '@/ui/classic/Row';
import { useLgScreen } from '@/ui/kit/config/screens';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import type { PostSeries } from '../posts/records';
import { loadPostSeriesList } from './actions';
import { PostSeriesItem } from './PostSeriesItem';
import { postSeriesListSlice } from './slices';

/**
 * Goes with lg={4} on the columns below, so change both together.
 */
const IN_A_ROW = 3;

interface SeriesListProps {
  seriesList: PostSeries[];
  loading?: boolean;
  error?: LoadedList['error'];
}

function SeriesRows({ seriesList, loading, error }: SeriesListProps) {
  // Read before the early return, because hooks have to run in the same order on every render.
  const isWide = useLgScreen();
  // An empty list means "no series" only when loading has ended without an error; before that,
  // nothing is drawn here.
  if (seriesList.length === 0) return loading || error ? null : <EmptyBox title={translate('no_series_available')} />;
  // Seven series give ceil(7 / 3) = 3 rows: places 0 to 2, 3 to 5, and 6 alone.
  const rows = Array.from({ length: Math.ceil(seriesList.length / IN_A_ROW) }, (_, row) =>
    seriesList.slice(row * IN_A_ROW, (row + 1) * IN_A_ROW),
  );
  // The index counts within a row, so its first item has no rule above it; the rule after each row
  // parts it from the next.
  return rows.map(row => (
    <Fragment key={row[0]?.id}>
      <Row>
        {row.map((series, index) => (
          <Col key={series.id} lg={4}>
            {!isWide && index > 0 && <Hr />}
            <PostSeriesItem series={series} />
          </Col>
        ))}
      </Row>
      <Hr />
    </Fragment>
  ));
}

/**
 * Made once, outside the component: a new wrapper on each render would be a new component type and
 * would mount the rows afresh.
 */
const LoadingSeries = withLoading({ displayWhileLoading: true })<LoadedList & SeriesListProps>(SeriesRows);

export function PostSeriesList() {
  const dispatch = useDispatch();
  return <LoadingSeries {...useSelector(postSeriesListSlice.select)} onLoad={() => dispatch(loadPostSeriesList())} />;
}
