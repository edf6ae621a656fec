/*
 * Collects the pages for writing, uploading, sharing and showing amounts into one group.
 * Components that work from fixed starting values go through plainPage, while those that need
 * state, several components at once or a node built from a toggle have an example of their own. In
 * the stateful ones the value goes down as a prop and comes back through onChange, so the two must
 * stay wired together.
 */
import { useState } from 'react';
import { LINK_VARIANTS } from '@/ui/base/linkStyles';
import type { SocialNetwork } from '@/ui/base/props';
import { TEXT_SIZES } from '@/ui/base/textStyle';
import { AutoWrappedInlineList } from '@/ui/classic/AutoWrappedInlineList';
import { PlainText } from '@/ui/classic/PlainText';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { CurrencyAmount } from '@/ui/shared/CurrencyAmount';
import { DatePicker } from '@/ui/shared/DatePicker';
import { FileUpload } from '@/ui/shared/FileUpload';
import { MarkdownEditor } from '@/ui/shared/MarkdownEditor';
import { PageWithNextStep } from '@/ui/shared/PageWithNextStep';
import { PaymentName } from '@/ui/shared/PaymentName';
import { ReferralBonusBox } from '@/ui/shared/ReferralBonusBox';
import { RichAmount } from '@/ui/shared/RichAmount';
import { RootLink } from '@/ui/shared/RootLink';
import { ShareSocial } from '@/ui/shared/ShareSocial';
import { SocialShareLink } from '@/ui/shared/SocialShareLink';
import { Suspense } from '@/ui/shared/Suspense';
import { VideoUploadWithPreview } from '@/ui/shared/VideoUploadWithPreview';
import type { CatalogueGroup } from '../page';
import { plainPage } from '../plainPage';
import { getLorem, SAMPLE_LINK } from '../samples';

/**
 * Feeds the prop table and both rows of share buttons, so a network added here appears in all
 * three. The type rejects names that SocialNetwork doesn't know. The names are also the React
 * keys, so none may occur twice.
 */
const NETWORKS: SocialNetwork[] = ['facebook', 'twitter', 'reddit', 'weibo', 'renren'];

/**
 * The fourth argument of plainPage holds the starting props and may be left out, as for
 * VideoUploadWithPreview. The samples show which forms a prop takes: RichAmount gets the number
 * 1234.5, CurrencyAmount the string '0.00302078', as its amount may be either. The Suspense sample
 * has a child with nothing to wait for, so it is about the content and not the fallback.
 */
export const sharing: CatalogueGroup = {
  name: 'Writing and sharing',
  pages: [
    {
      name: 'MarkdownEditor',
      props: { value: 'String', onChange: 'Function', imageType: 'String', textAreaProps: 'Object' },
      // A controlled editor: the text lives here and setText gets each change. Without that the
      // editor would be handed the old text again on the next render.
      useExample() {
        // Touches bold, italic, a quote and a list in one go. The \n\n pairs make the blank lines
        // that Markdown needs between blocks; the two list items are parted by a single \n and so
        // stay in one list.
        const [text, setText] = useState(
          'Pay **only** from an account in *your* name.\n\n> No coin words in the note.\n\n- Vietcombank\n- Techcombank',
        );
        return <MarkdownEditor value={text} onChange={setText} imageType="post" textAreaProps={{ name: 'content' }} />;
      },
    },
    {
      name: 'Share links',
      props: {
        ShareSocial: { network: ['String', NETWORKS], title: 'String', url: 'String', size: 'String' },
        SocialShareLink: { shareUrl: 'String', socialNetwork: 'String' },
      },
      // Puts two components with the same purpose side by side, which is why the prop table is
      // nested by component name. Note the differing props: network and url for one, socialNetwork
      // and shareUrl for the other.
      useExample: ({ select }) => {
        // Affects the first row only, as SocialShareLink is given no size. The literal list starts
        // at its largest entry, xxl.
        const size = select('size', ['sm', 'md', 'lg', 'xl', 'xxl'] as const, 'xxl');
        return (
          <VerticalLayout>
            <AutoWrappedInlineList>
              {NETWORKS.map(network => (
                <ShareSocial key={network} network={network} url={SAMPLE_LINK} title="Buy Bitcoin" size={size} />
              ))}
            </AutoWrappedInlineList>
            <AutoWrappedInlineList>
              {NETWORKS.map(network => (
                <SocialShareLink key={network} socialNetwork={network} shareUrl={SAMPLE_LINK} />
              ))}
            </AutoWrappedInlineList>
          </VerticalLayout>
        );
      },
    },
    plainPage(
      'FileUpload',
      FileUpload,
      {
        path: 'String',
        type: ['String', ['image', 'video', 'document']],
        onUploadSuccess: 'Function',
        hasError: 'Boolean',
        message: 'String',
      },
      { type: 'image', message: 'Please add a picture of the transfer.' },
    ),
    plainPage('VideoUploadWithPreview', VideoUploadWithPreview, {
      path: 'String',
      extraData: 'Object',
      onUploadSuccess: 'Function',
    }),
    {
      name: 'DatePicker',
      props: {
        value: 'Object',
        onChange: 'Function',
        minDate: 'Object',
        maxDate: 'Object',
        showTimeSelect: 'Boolean',
        fullWidth: 'Boolean',
      },
      // minDate and maxDate are listed but not passed, so this example sets no limits on the
      // dates.
      useExample({ toggle }) {
        // Called without an argument, so the state is undefined until a date is picked and its
        // type is Date or undefined. The picker thus starts out empty.
        const [date, setDate] = useState<Date>();
        return (
          <DatePicker
            value={date}
            onChange={setDate}
            showTimeSelect={toggle('showTimeSelect')}
            fullWidth={toggle('fullWidth')}
          />
        );
      },
    },
    plainPage(
      'RichAmount',
      RichAmount,
      { amount: 'Number', currency: 'String', amountBold: 'Boolean', amountColor: 'String', currencyColor: 'String' },
      { amount: 1234.5, currency: 'usdt', amountBold: true, currencyColor: 'secondary' },
    ),
    plainPage(
      'CurrencyAmount',
      CurrencyAmount,
      { amount: 'String|Number', coinCurrency: 'String', onClick: 'Function' },
      { amount: '0.00302078', coinCurrency: 'btc' },
    ),
    plainPage(
      'PaymentName',
      PaymentName,
      { paymentMethod: 'String', bankName: 'String', currency: 'String', giftCardType: 'String' },
      { paymentMethod: 'local_bank', bankName: 'Vietcombank' },
    ),
    plainPage(
      'ReferralBonusBox',
      ReferralBonusBox,
      { referralBonusPercentage: 'Number' },
      { referralBonusPercentage: 20 },
    ),
    plainPage(
      'RootLink',
      RootLink,
      { to: 'Object', variant: ['String', LINK_VARIANTS], size: ['Number', TEXT_SIZES], onClick: 'Function' },
      { to: { type: 'root.home' }, variant: 'primary', size: 14, children: 'To the front door' },
    ),
    {
      name: 'PageWithNextStep',
      props: { nextStep: 'Node', children: 'Node' },
      // With the toggle off, nextStep is false and not undefined. React draws false as nothing,
      // but a check for undefined inside the component would still take it as given.
      useExample: ({ toggle }) => (
        <PageWithNextStep nextStep={toggle('has nextStep', true) && <VButton block>I have paid</VButton>}>
          <PlainText>{getLorem(true)}</PlainText>
        </PageWithNextStep>
      ),
    },
    plainPage(
      'Suspense',
      Suspense,
      { fallback: 'Node', children: 'Node' },
      { fallback: <PlainText>on its way</PlainText>, children: <PlainText>This is here already.</PlainText> },
    ),
  ],
};
