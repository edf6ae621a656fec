/*
 * Checks a registration before it is sent and returns a message for each faulty field. An empty
 * object lets formik submit.
 */
import { getServerEnvFromStore } from '@/core/env';
import { translate } from '@/i18n';
import type { RegistrationForm } from '../records';

/** People leave out "https://". */
const ADDRESS = /^(https?:\/\/)?[^\s/.]+(\.[^\s/.]+)+(\/\S*)?$/i;

/**
 * A country that isn't listed counts as closed, and so do all of them while the setting is absent.
 */
const isOpenIn = (country: string) => getServerEnvFromStore('allow_payment_gateway_countries')?.[country] === true;

export function faultsOf({ website_url, phone_number, country_code, document_url }: RegistrationForm) {
  const faults: Partial<RegistrationForm> = {};
  // 'tea' fails for want of a dot, 'tea.example' passes.
  if (!ADDRESS.test(website_url.trim())) faults.website_url = translate('merchant_website_missing');
  // Just the digits count: '+84 912-345' has 8 and passes.
  if (phone_number.replace(/\D/g, '').length < 8) faults.phone_number = translate('merchant_phone_missing');
  if (!country_code) faults.country_code = translate('merchant_location_missing');
  else if (!isOpenIn(country_code)) faults.country_code = translate('merchant_location_closed');
  if (!document_url) faults.document_url = translate('merchant_certificate_missing');
  return faults;
}
