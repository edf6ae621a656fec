/*
 * Loads the reserves and shows the lending page once there are some, with a skeleton or a reload
 * notice until then. It also owns the currency dialog, which the form below can only ask for.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadFixedLendingReserves } from './actions';
import { FixedLendingView } from './FixedLendingView';
import { useFixedLending } from './hooks';
import { LendingAssetsDialog } from './LendingAssetsDialog';

export function FixedLendingFormContainer() {
  const dispatch = useDispatch();
  const { reserves, reservesError } = useFixedLending();
  // Doubles as the open flag of the dialog: undefined means closed.
  const [changedField, setChangedField] = useState<'borrowAmount' | 'collateralAmount'>();
  const load = () => void dispatch(loadFixedLendingReserves());
  const isMissing = reserves.length === 0;
  useEffect(load, []);
  // A session that ends empties the store, and this page stays open.
  useUpdate(() => {
    if (isMissing) load();
  }, [isMissing]);
  // An error counts only while there is nothing to show. If a later load fails, the reserves
  // already there keep the form open.
  if (reservesError && isMissing) return <LoadFailed message={reservesError} onReload={load} />;
  if (isMissing) return <Skeleton rows={6} rowHeight={64} />;
  return (
    <>
      <FixedLendingView onToggleAssetDialog={setChangedField} />
      {changedField && (
        <LendingAssetsDialog fieldName={changedField} onDialogClose={() => setChangedField(undefined)} />
      )}
    </>
  );
}
