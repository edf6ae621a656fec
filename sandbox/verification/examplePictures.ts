import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';

const folder = join(__dirname, 'pictures');
/** Names and folders alone: nobody climbs out of the folder. */
const NAME = /^([a-z_-]+\/)*[a-z0-9_-]+\.png$/;

/** Pictures that show people how theirs should look. */
export const examplePictures: SandboxFeature = ({ api }) => {
  api.get<{ Params: { '*': string } }>('/verify/*', async ({ params }, reply) => {
    const name = params['*'];
    try {
      if (!NAME.test(name)) throw new Error('This is no name of a picture.');
      const picture = readFileSync(join(folder, name));
      return reply.header('cache-control', 'public, max-age=86400').type('image/png').send(picture);
    } catch {
      missing('There is no such picture.');
    }
  });
};
