/** The form that asks for an offer in three steps. */
export { EditAd } from './EditAd';
export { NewAd } from './NewAd';
