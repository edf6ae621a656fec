import { refuse } from './refuse';
import type { SandboxFeature } from './sandbox';

/** Fields that hold a text, in every request: "title", "bank_name", "fiat_currency". A `contact_message` is a whole form. */
const TEXT =
  /(^|_)(title|description|content|(?<!contact_)message|name|requirements|reason|note|transfer_bank|currency|country_code|account_number)$/;

const isWrong = ([name, value]: [string, unknown]): boolean => {
  if (value === null || value === undefined || typeof value === 'string') return false;
  return TEXT.test(name) || (typeof value === 'object' && Object.entries(value).some(isWrong));
};

/** No request gets any further with a record or a number where others would read a text: their whole page would fail. */
export const plainTexts: SandboxFeature = ({ api }) => {
  api.addHook('preHandler', async ({ headers, body }) => {
    const record = headers['content-type']?.includes('json') ? body : undefined; // files are no records
    if (isWrong(['body', record])) refuse('Enter a text.', 'Hãy nhập nội dung bằng chữ.');
  });
};
