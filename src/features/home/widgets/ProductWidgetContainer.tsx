/*
 * Chooses a product in an effect and keeps it in local state; the inner view then checks that it
 * is offered and draws its row. The schedule comes from the store, and requesting it is left to
 * ProductWidgetLoader.
 */
import { useContext, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isNativeApp } from '@/platform/target';
import { getActiveProductWidget, ownWords } from './activeWidget';
import { ProductRow } from './ProductRow';
import { isOffered, PRODUCT_WIDGETS_DATA } from './products';
import type { ProductWidgetId, ProductWidgetItem } from './records';
import { productWidgetSlice } from './slice';

/** Advertises one product: the given one, or whose hour it is. */
export function ProductWidgetContainer({ identifier }: { identifier?: ProductWidgetId }) {
  const { productWidget: data, error } = useSelector(productWidgetSlice.select);
  // Coming to the front runs the effect again and so asks the schedule anew; no timer does this
  // while the page stays open.
  const isInFront = useContext(FocusedContext);
  const [productWidget, setProductWidget] = useState<ProductWidgetItem | null>(null);
  useEffect(() => {
    // A given product does not wait for the server: without an entry in the content it is shown by
    // its identifier alone.
    if (identifier) setProductWidget(data.content?.find(one => one.identifier === identifier) ?? { identifier });
    // The website has no moment at which somebody comes back: there the last product stays until the next one.
    else if (isInFront) setProductWidget(last => getActiveProductWidget(data) ?? (isNativeApp ? null : last));
  }, [identifier, data, isInFront]);
  // Nothing below it moves when it comes.
  if (!productWidget && !data.content && error === null) return <View style={{ height: 60 }} />;
  return <ProductWidgetView productWidget={productWidget} />;
}

function ProductWidgetView({ productWidget }: { productWidget: ProductWidgetItem | null }) {
  const product = productWidget && PRODUCT_WIDGETS_DATA[productWidget.identifier];
  // The check for product comes first because isOffered reads the same table and would throw on an
  // identifier missing there.
  const isShown = useSelector((state: RootState) => product && isOffered(productWidget.identifier, state));
  if (!product || !isShown) return null;
  // Fills in for a missing title or subtitle, and for an empty one as well, since || is used
  // below.
  const own = ownWords(productWidget.identifier);
  return (
    <ProductRow
      testID="product-widget"
      {...product}
      title={productWidget.title || own.title}
      subtitle={productWidget.sub_title || own.sub_title}
    />
  );
}
