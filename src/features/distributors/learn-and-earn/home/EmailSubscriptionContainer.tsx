import { useDispatch, useSelector } from 'react-redux';
import { showSubscribeErrorMessage, showSubscribeSucessMessage } from '../slice';
import { subscribeLae, turnOffSubscribeMessage } from './actions';
import { EmailSubscriptionView } from './EmailSubscriptionView';

const SHOWN_FOR = 5000;

/** Asks for an email about each new course. What came of it is said for a few seconds. */
export function EmailSubscriptionContainer() {
  const dispatch = useDispatch();
  const subscribe = () => {
    dispatch(subscribeLae());
    setTimeout(() => dispatch(turnOffSubscribeMessage()), SHOWN_FOR);
  };
  return (
    <EmailSubscriptionView
      isDone={useSelector(showSubscribeSucessMessage)}
      hasFailed={useSelector(showSubscribeErrorMessage)}
      onSubscribe={subscribe}
    />
  );
}
