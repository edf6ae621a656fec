/*
 * Loads the reserves and decides what stands in their place until they are there. Once there are
 * reserves, it shows the form and, over it, the dialog for the field whose asset is being changed.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadFixedLendingReserves } from './actions';
import { FixedLendingView } from './FixedLendingView';
import { useFixedLending } from './hooks';
import { LendingAssetsDialog } from './LendingAssetsDialog';

export function FixedLendingFormContainer() {
  const dispatch = useDispatch();
  const { reserves, reservesError } = useFixedLending();
  // Names the field whose dialog is open; undefined means that none is.
  const [changedField, setChangedField] = useState<'borrowAmount' | 'collateralAmount'>();
  const load = () => void dispatch(loadFixedLendingReserves());
  useEffect(load, []);
  // Comes before the skeleton, which would otherwise hide a failed first load. With reserves at
  // hand, an error doesn't take the form away.
  if (reservesError && reserves.length === 0) return <LoadFailed message={reservesError} onReload={load} />;
  if (reserves.length === 0) return <Skeleton rows={6} rowHeight={64} />;
  return (
    <>
      <FixedLendingView onToggleAssetDialog={setChangedField} />
      {changedField && (
        <LendingAssetsDialog fieldName={changedField} onDialogClose={() => setChangedField(undefined)} />
      )}
    </>
  );
}
