/** What the pages of the campaigns are put together from. */
export { CampaignSection } from './CampaignSection';
export { Cards } from './Cards';
export { PictureCard } from './PictureCard';
export { type Reason, Reasons } from './Reasons';
export { RegisterButton } from './RegisterButton';
export { usePageBeside } from './usePageBeside';
