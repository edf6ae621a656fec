import { useIsFocused } from '@react-navigation/native';
import { createContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { RouteMatch } from '@/core/location/records';
import { setPaymentMethods } from '@/features/p2p/offers/offers-list/actions';
import { ScreenName } from '../names';
import type { RouteProps } from '../screens/records';
import { featureStack } from './featureStack';

/** The kind of gift card that the open page is about; null while another page is in front. */
export const GiftCardContext = createContext<{ type: string | null }>({ type: null });

const Screens = featureStack({
  screens: [
    {
      name: ScreenName.GIFT_CARD_SCREEN,
      title: 'gift_card',
      pullToRefresh: true,
      // The page shows the open trades itself.
      options: { headerRight: () => null },
    },
  ],
});

/** Offers that are paid with gift cards. */
export function GiftCardNavigator(props: RouteProps) {
  const isFocused = useIsFocused();
  const dispatch = useDispatch();
  useEffect(() => void dispatch(setPaymentMethods({ paymentMethods: ['Gift Cards'] })), [dispatch]);
  const params = props.route.params as { match?: RouteMatch; params?: { match?: RouteMatch } } | undefined;
  const type: string | undefined = (params?.match ?? params?.params?.match)?.params.type;
  return (
    <GiftCardContext value={{ type: (isFocused && type) || null }}>
      <Screens {...props} />
    </GiftCardContext>
  );
}
