/*
 * Settles which coin and which step the lending form is about, from the address first and the
 * store second. An unknown coin gets a way back to the list, and reserves that have not arrived
 * get a skeleton or a load error. Otherwise LendingFormView receives the coin, the tabs and any
 * notices. The chosen coin is also written to the store, for code that reads it there.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency, toLowerCase } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { type PageProps, updateUrlQuery, useRouteLocation } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadLendingReserves, setLendingActiveTab, setLendingCurrency } from '../actions';
import { useLivePosition } from '../my-assets/useLivePosition';
import { LENDING_TYPES, type LendingType } from '../records';
import { lendingAssetList } from '../slice';
import { isClosed } from './calculations';
import { LendingFormView } from './LendingFormView';

/**
 * Gives a falsy value while the step is open; the page turns that into undefined, so no warning is
 * drawn.
 */
const closedText = (type: LendingType, currency: string) =>
  isClosed(type, currency) &&
  translate(type === 'borrow' ? 'lending_borrow_closed' : 'lending_supply_closed', { coin: displayCurrency(currency) });

/** The form is about the coin and the step that its address names. */
export function LendingFormPage({ match: { params } }: PageProps) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const here = useRouteLocation();
  const { lendingAssetListMap: reserves, error, activeTab: chosen } = useSelector(lendingAssetList.select);
  const { error: positionError, reload } = useLivePosition();
  const asked = toLowerCase(String(params.currency ?? '')) ?? '';
  const first = Object.keys(reserves)[0];
  // A coin can be called unknown only once some reserve is there to compare with. Asking for abc
  // while the map is empty leads to the skeleton; with usdt loaded it leads to the unknown page.
  const isUnknown = !!asked && !!first && !reserves[asked];
  // An address without a coin falls back to the first reserve.
  const currency = isUnknown ? undefined : asked || first;
  // The address wins over the tab in the store. A type that is not in LENDING_TYPES finds nothing
  // and falls back to the stored one.
  const activeTab = LENDING_TYPES.find(type => type === here.query.type) ?? chosen;
  useEffect(() => {
    if (currency) dispatch(setLendingCurrency(currency));
  }, [currency, dispatch]);

  // The hooks have all run by here; one placed below these early returns would break React's hook
  // order.
  if (isUnknown)
    return (
      <ContainerCompact>
        <PageHead title={translate('lending_request')} back={{ type: 'root.lending' }} />
        <Card>
          <EmptyBox
            title={translate('lending_coin_unknown', { coin: displayCurrency(asked) })}
            btnTitle={translate('lending_see_coins')}
            onPress={() => stateGo({ type: 'root.lending' })}
          />
        </Card>
      </ContainerCompact>
    );
  if (!currency || !first)
    return (
      <ContainerCompact>
        <PageHead title={translate('lending_request')} back={{ type: 'root.lending' }} />
        {error ? (
          <Card>
            <LoadFailed message={error} onReload={() => void dispatch(loadLendingReserves())} />
          </Card>
        ) : (
          <Skeleton rows={6} rowHeight={56} />
        )}
      </ContainerCompact>
    );
  return (
    <LendingFormView
      currency={currency}
      activeTab={activeTab}
      tabsItem={LENDING_TYPES.map(value => ({ value, text: translate(value), testID: `lending-tab-${value}` }))}
      failed={positionError && <LoadFailed isPart message={positionError} onReload={reload} />}
      restrictedContent={closedText(activeTab, currency) || undefined}
      onChangeLendingTab={type => {
        // Both places must change: an old type left in the address would win over the store and
        // hold the tab where it was.
        dispatch(setLendingActiveTab(type));
        updateUrlQuery(here, 'type', type);
      }}
    />
  );
}
