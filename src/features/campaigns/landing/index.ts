/** What the pages of the campaigns are put together from. */
export { BesideButton } from './BesideButton';
export { CampaignHero } from './CampaignHero';
export { CampaignSection } from './CampaignSection';
export { Cards } from './Cards';
export { OutsideLink } from './OutsideLink';
export { PictureCard } from './PictureCard';
export { type Reason, Reasons } from './Reasons';
export { RegisterButton } from './RegisterButton';
