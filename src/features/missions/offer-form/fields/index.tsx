import { ApplicationRequiredSelection, CategoryInput, CountriesSelection } from './choices';
import { ExpiresAtInput } from './ExpiresAtInput';
import { FieldPlace } from './FieldPlace';
import { DescriptionInput, RequirementsInput } from './texts';
import { WorkSubmissionTimeInput } from './WorkSubmissionTimeInput';

export { NewTotalSlotsInput, PriceInput, TitleInput, TotalSlotsInput } from './texts';

/** What both forms ask for, below the title and the number of people. */
export const FurtherFields = () => (
  <>
    <DescriptionInput />
    <RequirementsInput />
    <FieldPlace name="work_submission_in_hour">
      <WorkSubmissionTimeInput />
    </FieldPlace>
    <FieldPlace name="expired_at">
      <ExpiresAtInput />
    </FieldPlace>
    <CountriesSelection />
    <ApplicationRequiredSelection />
    <FieldPlace name="category">
      <CategoryInput />
    </FieldPlace>
  </>
);
