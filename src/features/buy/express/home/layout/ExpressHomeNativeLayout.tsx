/*
 * Stacks the form, the recent orders and the quota in one column, without head or banner.
 */
import { View } from 'react-native';
import { RecentOrders } from '../../orders/recent/RecentOrders';
import { ExpressForm } from '../form/ExpressForm';
import { YourQuota } from './YourQuota';

export const ExpressHomeNativeLayout = () => (
  <View style={{ gap: 12, paddingVertical: 12 }}>
    <ExpressForm />
    <RecentOrders />
    <YourQuota />
  </View>
);
