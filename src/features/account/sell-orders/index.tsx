/** The link of a mail that confirms a sell order. */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { type PageModule, type RouterProps, withRouter } from '@/navigation';
import { Loading } from '@/ui/classic/Loading';
import { verifyToken } from './actions';
import { watchSellOrderVerifyToken } from './routine';

/**
 * Exported on its own so that a test can pass in match and redirect without a router.
 */
export function View({ match, redirect }: Pick<RouterProps, 'match' | 'redirect'>) {
  const dispatch = useDispatch();
  const { verify_token } = match.params;
  // The empty list makes this run once per mount, so a rerender doesn't send the token again.
  useEffect(() => {
    if (verify_token) dispatch(verifyToken({ verify_token }));
    else redirect('root.landing');
  }, []);
  // The spinner stays until the routine or the redirect leads to the landing page.
  return <Loading />;
}
export default withRouter(View);

export const features = [{ routines: { sellOrderVerifyToken: watchSellOrderVerifyToken } }];
export const words: PageModule['words'] = ['account'];
