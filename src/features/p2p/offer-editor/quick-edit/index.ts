/** Another price for an own offer, without leaving the market. */

export { editorFeatures } from '../editorFeatures';
export { QuickEdit } from './QuickEdit';
