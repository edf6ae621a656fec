import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { loadHasVideoInputDevice } from './actions';
import { verifyWithLdkyc } from './slice';

/** Whether this device can film; nothing until somebody has looked, which takes a moment. */
export function useHasCamera() {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(loadHasVideoInputDevice()), [dispatch]);
  return useSelector(verifyWithLdkyc.select).hasVideoInputDevice;
}
