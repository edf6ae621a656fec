/**
 * Holds the wording that replaces Sumsub's own for countries whose documents have special names. A
 * lookup by country finds the texts, and the result is wrapped under the language of the page, in
 * the form that the page takes as `i18n`. Countries without an entry get `undefined`, which leaves
 * the usual wording.
 */
type Texts = Record<string, string>;

/**
 * Two documents are asked for: the `IDENTITY` keys speak of the PAN card, the `IDENTITY2` keys of
 * a second document such as a passport or Aadhaar. The keys are names that Sumsub's page looks up,
 * so a changed key no longer replaces anything.
 */
const INDIA: Texts = {
  sns_step_IDENTITY_title: 'PAN card',
  sns_step_IDENTITY_prompt: 'Take a photo of your PAN card',
  sns_step_IDENTITY2_prompt: "Take a picture of your identity document (Passport, Driver's license, ID card (Aadhaar))",
  sns_iddoc_type_OTHER2: 'PAN card',
  sns_iddoc_type_ID_CARD: 'ID Card (Aadhaar)',
  sns_step_IDENTITY2_scan_backSide_brief: 'Please flip your document over and take a picture of the back.',
  sns_step_IDENTITY2_scan_backSide_details:
    '\nPlease take a picture of the back of your document.\n\nMake sure that the whole document is visible, and no information is covered by your fingers or light reflection.\n',
  sns_step_IDENTITY2_scan_backSide_title: 'Turn over your document',
  sns_step_IDENTITY2_scan_frontSide_brief: 'Scan the front of your Identity document.',
  sns_step_IDENTITY2_scan_frontSide_details:
    '\nScan the front of your Identity document. \n\nAll the information should be readable, without any reflections or blur.\n',
  sns_step_IDENTITY2_scan_frontSide_title: 'Front of Identity document',
  sns_step_IDENTITY_scan_backSide_title: 'Back of PAN card',
  sns_step_IDENTITY_scan_backSide_brief: 'Flip your document over and scan the back side.',
  sns_step_IDENTITY_scan_backSide_details:
    '\nScan the back of your PAN card. Make sure that the whole document is in the screen area.\n\nAll the information should be readable, without any reflections or blur.\n',
  sns_step_IDENTITY_scan_frontSide_title: 'Front of PAN card',
  sns_step_IDENTITY_scan_frontSide_brief: 'Scan the front of your PAN card.',
  sns_step_IDENTITY_scan_frontSide_details:
    '\nScan the front of your PAN card.\n\nAll the information should be readable, without any reflections or blur.\n',
  sns_step_IDENTITY2_selector_iddoc_prompt: 'Choose your ID type',
};

/**
 * Here a number is typed in and not photographed: the field for the tax number is relabelled as
 * the BVN.
 */
const NIGERIA: Texts = {
  sns_data_field_tin: 'BVN',
  sns_step_APPLICANT_DATA_title: 'Identity information',
  sns_step_APPLICANT_DATA_prompt: 'Input your BVN',
};

/**
 * Keys are lower-case country codes as in `doc_country`; `IN` would find nothing.
 */
const BY_COUNTRY: Record<string, Texts> = { in: INDIA, ng: NIGERIA };

/**
 * What Sumsub's page says otherwise than usual, because the country's documents have names of their own. It goes with the
 * language in which the page is shown.
 */
export function getSumsubTextOverrides(locale: string, country = ''): Record<string, Texts> | undefined {
  // A missing country becomes the empty string, which has no entry either, so both cases end as
  // `undefined`.
  const texts = BY_COUNTRY[country];
  // For `en` and `in` this gives `{ en: INDIA }`. The locale only names the key; the texts
  // themselves are not translated.
  return texts && { [locale]: texts };
}
