/*
 * Builds the "Writing and sharing" group from pages that pair a table of props with a live sample.
 * Where a component is controlled, the example keeps the value in its own `useState` and passes
 * the setter back as `onChange`, so that typing or picking shows at once. Such an example is
 * therefore a hook: it must run during the render of a component, and in the same order each time.
 * The other examples hold no state and only read the controls they are handed.
 */
import { useState } from 'react';
import type { SocialNetwork } from '../../base/props';
import { AutoWrappedInlineList } from '../../components/AutoWrappedInlineList';
import { VerticalLayout } from '../../components/VerticalLayout';
import { CurrencyAmount } from '../../shared/CurrencyAmount';
import { DatePicker } from '../../shared/DatePicker';
import { FileUpload } from '../../shared/FileUpload';
import { MarkdownEditor } from '../../shared/MarkdownEditor';
import { RootLink } from '../../shared/RootLink';
import { ShareSocial } from '../../shared/ShareSocial';
import { SocialShareLink } from '../../shared/SocialShareLink';
import type { CatalogueGroup } from '../page';
import { SAMPLE_LINK } from '../samples';

/**
 * One list feeds both the choices in the props table and the two rows of links, so a network added
 * here shows up in all three. The names also serve as React keys and must not repeat.
 */
const NETWORKS: SocialNetwork[] = ['facebook', 'twitter', 'reddit', 'weibo', 'renren'];

export const sharing: CatalogueGroup = {
  name: 'Writing and sharing',
  pages: [
    {
      name: 'MarkdownEditor',
      props: { value: 'String', onChange: 'Function', imageType: 'String', textAreaProps: 'Object' },
      // The starting text covers bold, italic, a quote and a list. The double line breaks matter,
      // since Markdown needs a blank line to end one block before the next, while the two list
      // items are split by a single break.
      useExample() {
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
      // The chosen size reaches only the ShareSocial row; the SocialShareLink row below is drawn
      // without one.
      useExample: ({ select }) => {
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
    {
      name: 'FileUpload',
      props: {
        path: 'String',
        type: ['String', ['image', 'video', 'document']],
        onUploadSuccess: 'Function',
        hasError: 'Boolean',
        message: 'String',
      },
      // The message is passed whether or not `hasError` is on, so switching it shows the same
      // words in both states.
      useExample: ({ select, toggle, action }) => (
        <FileUpload
          type={select('type', ['image', 'video', 'document'] as const, 'image')}
          hasError={toggle('hasError')}
          message="Please add a picture of the transfer."
          onUploadSuccess={action('onUploadSuccess')}
        />
      ),
    },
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
      // The date begins as undefined, which shows the picker with nothing chosen. The type
      // argument is needed because `useState()` without a value could not infer Date.
      useExample({ toggle }) {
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
    {
      name: 'CurrencyAmount and RootLink',
      props: {
        CurrencyAmount: { amount: 'Number', coinCurrency: 'String', onClick: 'Function' },
        RootLink: { to: 'Object', variant: 'String' },
      },
      // `RootLink` takes its target as an object with a `type`, not as a path.
      useExample: ({ handler }) => (
        <VerticalLayout>
          <CurrencyAmount amount="0.00302078" coinCurrency="btc" onClick={handler('onClick')} />
          <RootLink to={{ type: 'root.home' }}>To the front door</RootLink>
        </VerticalLayout>
      ),
    },
  ],
};
