/*
 * Connects the welcome layer to the store and moves it in and out. A choice is dispatched first,
 * then the layer slides away, and only at the end does closeWelcome clear the flag. Clearing it
 * sooner would remove the layer in the middle of its movement.
 */
import { useEffect, useRef } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { useDispatch } from 'react-redux';
import { ScreenLayer } from '@/platform/ScreenLayer';
import { changeCoinCurrency, changeCountry, closeWelcome } from '../../core/actions';
import {
  useCoinCurrency,
  useCountries,
  useCountryCode,
  useIsWelcomeOpen,
  useMainColor,
  useMobileSites,
} from '../../core/hooks';
import { slide } from '../slide';
import { styles } from './styles';
import { WelcomeBlock } from './WelcomeBlock';

/** Lets somebody choose market or coin, over the page. It comes up from below, and leaves there. */
export function WelcomeContainer() {
  const dispatch = useDispatch();
  const isWelcomeOpen = useIsWelcomeOpen();
  const choice = {
    appCountryCode: useCountryCode(),
    coinCurrency: useCoinCurrency(),
    mobileSites: useMobileSites(),
    countries: useCountries(),
    mainColor: useMainColor(),
  };
  const { height, width } = useWindowDimensions();
  const offset = useRef(new Animated.Value(height)).current;
  useEffect(() => {
    if (!isWelcomeOpen) return;
    // The offset outlives a closing, because this component stays mounted, so each opening has to
    // put it back below the window.
    offset.setValue(height);
    slide(offset, 0);
  }, [isWelcomeOpen, offset]);
  if (!isWelcomeOpen) return null;

  const close = () => {
    // Ends a slide that is still running and starts the way out from the resting place.
    offset.setValue(0);
    // The longer side is far enough even if the phone is turned meanwhile: 400 by 800 gives 800
    // either way.
    slide(offset, Math.max(height, width), () => dispatch(closeWelcome()));
  };
  return (
    <ScreenLayer onBack={close}>
      <WelcomeBlock
        {...choice}
        style={[styles.layer, { transform: [{ translateY: offset }] }]}
        onSelectCountryCode={code => {
          dispatch(changeCountry(code));
          close();
        }}
        onChooseCoinCurrency={coin => {
          dispatch(changeCoinCurrency(coin));
          close();
        }}
      />
    </ScreenLayer>
  );
}
