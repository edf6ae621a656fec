import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectDocCountry } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Dropdown } from '@/ui/kit/Dropdown';
import { LoadFailed } from '@/ui/shared';
import { fetchAvailableCountryCodes, fetchDocumentRequirements, updateCountryCode } from '../actions';
import { verifyWithEKyc } from '../slice';
import { EkycAbsoluteView } from './EkycAbsoluteView';
import { StepCard } from './StepCard';
import { StepGuide } from './StepGuide';
import { type Tracked, withTrackingConversion } from './withTrackingConversion';

interface Props {
  steps: string[];
  /** The country is noted, and its documents are on their way. */
  onChosen(): void;
}

const modalProps = { shouldPreventMultiModal: false }; // the flow may lie in a sheet itself

function CountryScreen({ steps, onChosen, trackActionOnPage }: Props & Tracked) {
  const dispatch = useDispatch();
  const { availableCountryCodes, requirementsMissing } = useSelector(verifyWithEKyc.select);
  const names = useServerEnv('country_names', {});
  const known = useSelector(selectDocCountry)?.toLowerCase();
  const [chosen, setChosen] = useState(known);
  const [isSaving, setSaving] = useState(false);
  const load = () => void dispatch(fetchAvailableCountryCodes());
  useEffect(load, []);

  const country = availableCountryCodes?.find(code => code === chosen);
  const save = (countryCode: string) => {
    trackActionOnPage('choose_country');
    setSaving(true);
    dispatch(fetchDocumentRequirements({ countryCode }));
    dispatch(updateCountryCode({ countryCode, callback: onChosen, onError: () => setSaving(false) }));
  };
  return (
    <EkycAbsoluteView
      footerComponent={
        <Button
          fullWidth
          disabled={!country}
          loading={isSaving}
          title={translate('continue')}
          onPress={() => country && save(country)}
        />
      }
    >
      <StepCard title={translate('ekyc_identity_verification')} description={translate('kyc_time_documents')}>
        <StepGuide steps={steps} />
        {requirementsMissing && !availableCountryCodes ? (
          <LoadFailed isPart message={translate('fetching_data_error')} onReload={load} />
        ) : (
          <Dropdown
            label={translate('select_country_document')}
            options={availableCountryCodes?.map(value => ({ value, label: names[value] ?? value.toUpperCase() }))}
            value={country}
            onSelect={setChosen}
            modalProps={modalProps}
          />
        )}
      </StepCard>
    </EkycAbsoluteView>
  );
}

/** Where the flow begins: what comes, and the country whose documents are asked for. */
export const EkycCountry = withTrackingConversion(CountryScreen);
