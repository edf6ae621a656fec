/*
 * Lays out the price alert page under its title: one card with the form that makes an alert, one
 * with the list of those made. The two share no props and meet only in the store.
 */
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { PriceAlertForm } from './form/PriceAlertForm';
import { PriceAlertListContainer } from './list/PriceAlertListContainer';

export const PriceAlertPageView = () => (
  <ContainerCompact testID="price-alert-container">
    <PageHead title={translate('price_alert')} back="previous" />
    <Card size="lg">
      <PriceAlertForm />
    </Card>
    <Card size="lg">
      <PriceAlertListContainer />
    </Card>
  </ContainerCompact>
);
