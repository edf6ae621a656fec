/** Posts that are read one after the other. */
export { loadPostSeriesList, loadPostsBySeries } from './actions';
export { postSeriesFeature } from './feature';
export { PostSeriesSection } from './PostSeriesSection';
export { usePostSeries, usePostsOfSeries } from './slices';
