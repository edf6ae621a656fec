import { useEffect } from 'react';
import { CurvedView, type CurvedViewProps } from './CurvedView';
import { useProductWidget } from './useProductWidget';

/** Asks what is advertised today, and draws the sheet on which it stands. */
export function ProductWidgetLoader(props: CurvedViewProps) {
  const { fetchProductWidget } = useProductWidget();
  useEffect(fetchProductWidget, []);
  return <CurvedView {...props} />;
}
