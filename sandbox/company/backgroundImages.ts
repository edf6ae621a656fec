/*
 * Serves drawings for the edges of a page and tells which of them a place has. The lookup and the
 * file routes both go by the names in one table, so a new drawing needs only an entry there.
 */
import type { BackgroundImages } from '@/features/company/background-images/records';
import type { SandboxFeature } from '../core/sandbox';

/** Hills along an edge, a little lighter than the ground that they lie on. */
const drawings: Record<string, string> = {
  'lending-top': 'M0 0h1440v40Q1080 110 720 60T0 90z',
  'lending-bottom': 'M0 120h1440V50Q1080 0 720 60T0 40z',
};

const addressOf = (name: string) => `/sandbox/backgrounds/${name}.svg`;

/** Pictures behind places of the app. */
export const backgroundImages: SandboxFeature = ({ api }) => {
  api.get<{ Querystring: { place?: string } }>(
    '/api/v1/background_images',
    async ({ query: { place } }): Promise<BackgroundImages> => {
      // An edge without a drawing gives an empty address. 'lending' has both edges; a request
      // without a place looks for 'undefined-top' and finds nothing.
      const edge = (side: string) => (Object.hasOwn(drawings, `${place}-${side}`) ? addressOf(`${place}-${side}`) : '');
      return { top_image_url: edge('top'), bottom_image_url: edge('bottom') };
    },
  );
  for (const [name, shape] of Object.entries(drawings))
    api.get(addressOf(name), async (_, reply) =>
      reply
        .header('cache-control', 'public, max-age=86400')
        .type('image/svg+xml')
        .send(
          `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1440 120" width="1440" height="120"><path fill="#41225D" fill-opacity=".5" d="${shape}"/></svg>`,
        ),
    );
};
