import { showPictures, signs } from '../../core/drawnPictures';
import type { Sandbox, SandboxFeature } from '../../core/sandbox';

const PATH = 'mission-proof';

/** What the exchange's own people send to show that they can do a job, or have done it. */
export const proofAddress = ({ options }: Sandbox) => `http://localhost:${options.port}/${PATH}`;

export const proof: SandboxFeature = ({ api }) =>
  showPictures(api, { [PATH]: { width: 360, height: 640, ground: '#F0E7F7', sign: signs.phone, words: 'Proof' } });
