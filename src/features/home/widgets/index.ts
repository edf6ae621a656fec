/** What the operator advertises on the home page, one product at a time. */
export { ownWords } from './activeWidget';
export { productWidgetFeature } from './feature';
export { HomeProductSection } from './HomeProductSection';
export { ProductRow } from './ProductRow';
export { ProductWidgetContainer } from './ProductWidgetContainer';
export { ProductWidgetLoader } from './ProductWidgetLoader';
export { isOffered, PRODUCT_WIDGETS_DATA } from './products';
export { useProductWidget } from './useProductWidget';
