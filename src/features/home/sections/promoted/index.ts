/** The two boxes that lead to everything one can trade, and to everything that brings something in. */
export { PromotedFeatureSection } from './PromotedFeatureSection';
