/*
 * Joins the main banner's state to its view: the hook supplies the record, the request state and
 * the fetch, and the loading wrapper receives that fetch as its `onLoad`.
 */
import { type LoadedList, withLoading } from '@/navigation';
import { type MainBannerProps, MainBannerView } from './MainBannerView';
import { useMainBanner } from './useMainBanner';

const Loaded = withLoading({ displayWhileLoading: false })((props: MainBannerProps & LoadedList) => (
  <MainBannerView mainBanner={props.mainBanner} countryCode={props.countryCode} />
));

/** The operator's headline for a country. */
export function MainBannerContainer({ countryCode }: { countryCode: string }) {
  const { fetchMainBanner, ...banner } = useMainBanner();
  return <Loaded {...banner} countryCode={countryCode} onLoad={fetchMainBanner} />;
}
