/*
 * Asks for the banners when it mounts, then shows a spinner, an error with a reload link, or the
 * pictures, as the slice says.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { isMobileApp } from '@/platform/target';
import { Alert } from '@/ui/classic/Alert';
import { PlainText } from '@/ui/classic/PlainText';
import { Spin } from '@/ui/kit/Spin';
import { fetchBanners } from '../actions';
import { bannersSlice } from '../slice';
import { BannersSection } from './BannersSection';

/** The operator's pictures on the phone's home page. */
export function MobileBanners() {
  const dispatch = useDispatch();
  const { loading, error, banners } = useSelector(bannersSlice.select);
  const load = () => void dispatch(fetchBanners());
  // The empty list asks once per mount. `void` in `load` matters here, as an effect may return
  // nothing but a cleanup function.
  useEffect(load, []);
  if (loading)
    return (
      <View style={styles.place}>
        <Spin />
      </View>
    );
  // A press on reload sends the same request; the slice then clears the error, and the spinner
  // takes this place.
  if (error)
    return (
      <Alert variant="danger">
        <PlainText>
          {error}{' '}
          <PlainText underline onClick={load}>
            {translate('reload')}
          </PlainText>
        </PlainText>
      </Alert>
    );
  if (!isMobileApp) return null;
  return (
    <View testID="banners">
      <BannersSection bannerSetting={banners} />
    </View>
  );
}

// As high as a picture, so that nothing moves when it comes.
const styles = StyleSheet.create({ place: { height: 170, alignItems: 'center', justifyContent: 'center' } });
