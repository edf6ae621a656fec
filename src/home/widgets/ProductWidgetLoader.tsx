import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchProductWidget } from './actions';
import { CurvedView, type CurvedViewProps } from './CurvedView';

/** Asks what is advertised today, and draws the sheet on which it stands. */
export function ProductWidgetLoader(props: CurvedViewProps) {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(fetchProductWidget.request()), [dispatch]);
  return <CurvedView {...props} />;
}
