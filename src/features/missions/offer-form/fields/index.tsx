import { ApplicationRequiredSelection, CategoryInput, CountriesSelection } from './choices';
import { ExpiresAtInput } from './ExpiresAtInput';
import { DescriptionInput, RequirementsInput } from './texts';
import { WorkSubmissionTimeInput } from './WorkSubmissionTimeInput';

export { NewTotalSlotsInput, PriceInput, TitleInput, TotalSlotsInput } from './texts';

/** What both forms ask for, below the title and the number of people. */
export const FurtherFields = () => (
  <>
    <DescriptionInput />
    <RequirementsInput />
    <WorkSubmissionTimeInput />
    <ExpiresAtInput />
    <CountriesSelection />
    <ApplicationRequiredSelection />
    <CategoryInput />
  </>
);
