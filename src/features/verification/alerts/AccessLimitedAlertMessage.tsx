/*
 * Turns three flags into a warning with a list of links, one for each flag that is set. Without
 * any flag only the sentence about limited access remains, with no list below it.
 */
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { Li, Ul } from '@/ui/markup';
import { RootLink } from '@/ui/shared/RootLink';
import { verificationPage } from '../verificationPage';
import { AccountAlert } from './AccountAlert';

interface AccessLimitedAlertMessageProps {
  needVerifyDocument?: boolean;
  needVerifyPhone?: boolean;
  needEnableAuthenticator?: boolean;
}

/** Something is closed to this user, and what would open it again. */
export function AccessLimitedAlertMessage(needs: AccessLimitedAlertMessageProps) {
  const user = useCurrentUser();
  // The order written here is the order on screen, whatever the order in which the needs came. A
  // flag that is false or missing leaves a falsy entry, which the filter removes, so the length
  // checked below counts real steps.
  const steps = [
    needs.needVerifyDocument && { text: translate('verify_now'), to: { type: verificationPage(user) } },
    needs.needVerifyPhone && { text: translate('verify_phone_now'), to: { type: 'root.settings.profile' } },
    needs.needEnableAuthenticator && {
      text: translate('enable_authenticator_now'),
      to: { type: 'root.settings.authenticator' },
    },
  ].filter(step => !!step);
  return (
    <AccountAlert variant="warning" testID="access-limited">
      {translate('access_limited')}
      {steps.length > 0 && (
        <>
          {` ${translate('you_need')}`}
          <Ul>
            {steps.map(({ text, to }) => (
              <Li key={text}>
                <RootLink to={to}>
                  <PlainText bold size={16}>
                    {text}
                  </PlainText>
                </RootLink>
              </Li>
            ))}
          </Ul>
        </>
      )}
    </AccountAlert>
  );
}
