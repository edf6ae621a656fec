import type { RouteAction } from '@/navigation';

interface Reader {
  stateGo(route: RouteAction): void;
  userLevel?: number;
}

/** Opens the page on which somebody reaches their next level. */
export function gotoKycPageByUserLevel({ stateGo, userLevel }: Reader) {
  if (userLevel === 1) stateGo({ type: 'root.verifyBasicDocuments' });
  else if (userLevel === 1.5) stateGo({ type: 'root.verifyAdvancedDocuments' });
  else stateGo({ type: 'root.kyc' });
}
