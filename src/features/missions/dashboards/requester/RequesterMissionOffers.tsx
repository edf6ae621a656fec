/*
 * Joins the country filter, the address and the list of the user's offers. Submitting the filter
 * only rewrites the address; its text comes back as a prop and is parsed into the countries that
 * the filter and the list receive.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { deleteUrlQuery, updateUrlQuery, useOpenPage, useRouteLocation } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { loadDashboardMissionOffers } from './actions';
import { filtersOf } from './filtersOf';
import { MissionOffersFilters } from './MissionOffersFilters';
import { MissionOffersList } from './MissionOffersList';
import { requesterDashboard } from './slice';

/** What the user offers to others. The address keeps the countries that were chosen. */
export function RequesterMissionOffers({ filters: text }: { filters?: string }) {
  const dispatch = useDispatch();
  const location = useRouteLocation();
  const { offers } = useSelector(requesterDashboard.select);
  // Missing or broken text gives an empty country_codes, so the code below can count on an array.
  const filters = filtersOf(text);
  const page = useOpenPage();
  const onLoad = (wanted: { page?: number; country_codes?: string[] }) =>
    void dispatch(loadDashboardMissionOffers(wanted));
  // On the phone the list waits below the page on which an offer is made, changed or deleted.
  const isInFront = useContext(FocusedContext);
  useUpdate(() => {
    // The reload keeps the countries and the page that are open, so coming back doesn't reset the
    // view.
    if (isInFront) onLoad({ ...filters, page });
  }, [isInFront]);
  // Choosing vn and ng writes {"country_codes":["vn","ng"]}. An empty choice removes the query
  // instead of storing an empty list.
  const apply = (country_codes: string[]) => {
    if (country_codes.length > 0) updateUrlQuery(location, 'filters', JSON.stringify({ country_codes }));
    else deleteUrlQuery(location);
  };
  // The text is the filter's key: when the address changes, the filter mounts again and starts
  // from the new countries.
  return (
    <View style={styles.part}>
      <MissionOffersFilters key={text} values={filters.country_codes} onSubmit={apply} />
      <MissionOffersList {...offers} filters={filters} onLoad={onLoad} />
    </View>
  );
}

const styles = StyleSheet.create({ part: { gap: 16 } });
