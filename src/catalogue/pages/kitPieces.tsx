/*
 * Shows the larger pieces of the kit, among them boxes, steps, a carousel, a chat and whole
 * screens, filled with the wording of a coin trade. Pieces that belong together share a page, and
 * there the props are grouped under the name of each component. Controls set the looks, while most
 * events are only passed on to callbacks, so a press does not change the sample data. The
 * exception is the last page, which opens its modal through a ref.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import type { OpenHandle } from '@/ui/base/props';
import { AutoWrappedInlineList } from '@/ui/classic/AutoWrappedInlineList';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Accordion } from '@/ui/kit/Accordion';
import { Avatar } from '@/ui/kit/Avatar';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Carousel } from '@/ui/kit/Carousel';
import { ChatBox } from '@/ui/kit/ChatBox';
import { ChatInput } from '@/ui/kit/ChatInput';
import { Col } from '@/ui/kit/Col';
import { DashedBox } from '@/ui/kit/DashedBox';
import { DashedLine } from '@/ui/kit/DashedLine';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { ImageViewer } from '@/ui/kit/ImageViewer';
import { Row } from '@/ui/kit/Row';
import { SeparateBackgroundLayout } from '@/ui/kit/SeparateBackgroundLayout';
import { Status } from '@/ui/kit/Status';
import { Stepper } from '@/ui/kit/Stepper';
import { Tooltip } from '@/ui/kit/Tooltip';
import { VideoModal } from '@/ui/kit/VideoModal';
import { ViewWithFooterAbsolute } from '@/ui/kit/ViewWithFooterAbsolute';
import { Voucher } from '@/ui/kit/Voucher';
import { VText } from '@/ui/kit/VText';
import type { CatalogueGroup } from '../page';
import { plainPage } from '../plainPage';
import { getLorem, SAMPLE_PICTURE, SAMPLE_VIDEO } from '../samples';

/**
 * Shared by Stepper and Carousel. The carousel shows only the titles, but adding or removing an
 * entry changes both pages.
 */
const STEPS = [
  { title: 'Coin locked', description: 'The seller’s Bitcoin waits for you.' },
  { title: 'You pay', description: 'Transfer the amount to the seller’s bank.' },
  { title: 'The seller checks', description: 'Usually within three minutes.' },
  { title: 'You get it', description: 'The coin is in your wallet.' },
  { title: 'Done', description: 'Say how it went.' },
];

/**
 * Tooltip and EmptyBox need no more than fixed starting values, so they use plainPage; the other
 * pages combine elements, or pass functions and controls, and write out useExample.
 */
export const kitPieces: CatalogueGroup = {
  name: 'Kit: pieces',
  pages: [
    {
      name: 'Kit Box',
      props: {
        Box: {
          padding: 'String',
          backgroundColor: 'String',
          borderColor: 'String',
          borderRadius: 'String',
          hasShadow: 'Boolean',
          squareCorner: 'Boolean',
          moveUp: 'String',
          tag: 'Node',
          onPress: 'Function',
        },
        DashedBox: { lineProps: 'Object', borderWidth: 'Number', borderColor: 'String', padding: 'String' },
        DashedLine: { color: 'String', thickness: 'Number', gap: 'Number', isHorizontal: 'Boolean' },
        Row: { horizontalGutter: 'String', verticalGutter: 'String', alignItems: 'String' },
        Col: { xs: 'Number' },
      },
      // Only the first Box follows the controls; the rest are fixed samples. The borderColor
      // toggle gives true or false while the prop takes a colour name, so it is turned into
      // 'gray200' or undefined, and undefined means that no colour is passed. In the Row, one Col
      // gets the number 4 and the other gets true, and their texts say what each should take up.
      useExample: ({ toggle, handler }) => (
        <VerticalLayout itemSpacing="xl">
          <Box
            padding="4x"
            backgroundColor="white"
            borderColor={toggle('borderColor', true) ? 'gray200' : undefined}
            hasShadow={toggle('hasShadow', true)}
            squareCorner={toggle('squareCorner')}
            onPress={handler('onPress')}
          >
            <VText>{getLorem()}</VText>
          </Box>
          <DashedBox
            padding="4x"
            backgroundColor="violettwo50"
            borderColor="violet200"
            lineProps={{ length: 6, gap: 4 }}
          >
            <VText>The border of this one is dashed</VText>
          </DashedBox>
          <DashedLine color="gray300" gap={6} />
          <Row horizontalGutter="2x">
            <Col xs={4}>
              <Box padding="2x" backgroundColor="violet50">
                <VText>4</VText>
              </Box>
            </Col>
            <Col xs={true}>
              <Box padding="2x" backgroundColor="violet50">
                <VText>the rest</VText>
              </Box>
            </Col>
          </Row>
        </VerticalLayout>
      ),
    },
    {
      name: 'Stepper',
      props: {
        items: 'ArrayOfObject',
        current: 'Number',
        direction: ['String', ['horizontal', 'vertical']],
        theme: ['String', ['light', 'dark']],
        onChange: 'Function',
      },
      useExample({ select, number, handler }) {
        // Read before anything is drawn because the background and the text colours all depend on
        // it. Dark gives a violet1000 box with white titles and lightPurple700 descriptions; light
        // gives a white box with the steps passed as they are.
        const theme = select('theme', ['light', 'dark'], 'light');
        // In the dark theme each step is copied with its colours added, which leaves the shared
        // STEPS untouched for the carousel. The colours are given twice, on the items and in the
        // two horizontal props, so a change of shade has to be made in both. Current comes from a
        // control and onChange goes to the handler, so pressing a step does not by itself alter
        // current.
        return (
          <Box padding="4x" backgroundColor={theme === 'dark' ? 'violet1000' : 'white'}>
            <Stepper
              items={STEPS.map(step =>
                theme === 'dark'
                  ? { ...step, titleProps: { color: 'white' }, descriptionProps: { color: 'lightPurple700' } }
                  : step,
              )}
              horizontalTitleProps={theme === 'dark' ? { color: 'white' } : undefined}
              horizontalDescriptionProps={{ color: theme === 'dark' ? 'lightPurple700' : 'text500' }}
              theme={theme}
              direction={select('direction', ['horizontal', 'vertical'] as const, 'horizontal')}
              current={number('current', 3)}
              onChange={handler('onChange')}
            />
          </Box>
        );
      },
    },
    {
      name: 'Status',
      props: { type: 'String', text: 'Node', size: ['String', ['small', 'medium']] },
      useExample({ select }) {
        // One size serves all four samples, so they can be compared at the same scale. Each type
        // is also printed as the text, which tells the reader what to pass.
        const size = select('size', ['small', 'medium'] as const, 'small');
        return (
          <AutoWrappedInlineList>
            {['running', 'pending', 'completed', 'cancelled'].map(type => (
              <Status key={type} type={type} text={type} size={size} />
            ))}
          </AutoWrappedInlineList>
        );
      },
    },
    plainPage(
      'Tooltip',
      Tooltip,
      { trianglePosition: ['String', ['top', 'right', 'bottom', 'left']], triangleMarginLeft: 'Number' },
      { trianglePosition: 'top', triangleMarginLeft: 24, children: 'Paid to the seller’s bank' },
    ),
    {
      name: 'Carousel',
      props: {
        data: 'ArrayOfObject',
        renderItem: 'Function',
        height: 'Number',
        autoPlay: 'Boolean',
        intervalTime: 'Number',
        showIndicator: 'Boolean',
        showControl: 'Boolean',
      },
      // Carousel calls renderItem with an object that holds the entry under item, hence the
      // destructuring. The indicator and the arrows start switched on, while autoPlay is given no
      // starting value here.
      useExample: ({ toggle, number }) => (
        <Carousel
          data={STEPS}
          renderItem={({ item }) => (
            <Box padding="12x" backgroundColor="violet50">
              <VText type="h4" align="center">
                {item.title}
              </VText>
            </Box>
          )}
          autoPlay={toggle('autoPlay')}
          intervalTime={number('intervalTime', 3000)}
          showIndicator={toggle('showIndicator', true)}
          showControl={toggle('showControl', true)}
        />
      ),
    },
    {
      name: 'Kit Accordion',
      props: { renderTitle: 'Function', renderContent: 'Function', size: ['String', ['small']] },
      // Size has a single named value, so a toggle is enough: on gives 'small', off gives
      // undefined, as if the prop were left out. Title and content are functions, which leaves it
      // to Accordion when to build them; the sample text is fetched only when renderContent is
      // called.
      useExample: ({ toggle }) => (
        <Accordion
          size={toggle('small') ? 'small' : undefined}
          renderTitle={() => <VText type="h6">Why does the seller lock the coin?</VText>}
          renderContent={() => <VText>{getLorem(true)}</VText>}
        />
      ),
    },
    plainPage(
      'EmptyBox',
      EmptyBox,
      { title: 'Node', btnTitle: 'Node', onPress: 'Function' },
      { title: 'You have no trades yet', btnTitle: 'Find an offer' },
    ),
    {
      name: 'Voucher',
      props: { btnTitle: 'Node', size: ['String', ['lg', 'sm']], disabled: 'Boolean', onPress: 'Function' },
      // What the voucher says goes in as children, apart from btnTitle, so the wording can use
      // several text styles. With "as const" the chosen size stays 'lg' or 'sm' for the type
      // checker.
      useExample: ({ select, toggle, handler }) => (
        <Voucher
          btnTitle="Use it"
          size={select('size', ['lg', 'sm'] as const, 'lg')}
          disabled={toggle('disabled')}
          onPress={handler('onPress')}
        >
          <VText type="h5">No fee on your next trade</VText>
          <VText color="text500">Until 31 December</VText>
        </Voucher>
      ),
    },
    {
      name: 'Screens',
      props: {
        ViewWithFooterAbsolute: { footerComponent: 'Node', scrollable: 'Boolean', noDivider: 'Boolean' },
        SeparateBackgroundLayout: { upper: 'Node', backgroundColor: 'String', overlapSize: 'String' },
      },
      // The outer View is limited to 420 so that the footer has a bottom edge to sit at and the
      // content has something to scroll within; without a limit the height would simply follow the
      // content. The texts in upper are light and no backgroundColor is passed, so they rely on
      // the layout's own background being dark enough to read them.
      useExample: ({ toggle }) => (
        <View style={{ height: 420 }}>
          <ViewWithFooterAbsolute
            scrollable={toggle('scrollable', true)}
            noDivider={toggle('noDivider')}
            footerComponent={<Button fullWidth title="I have paid" />}
          >
            <SeparateBackgroundLayout
              upper={
                <Box paddingVertical="4x">
                  <VText color="lightPurple700">Your total balance</VText>
                  <VText type="d4" color="white">
                    48,213,900 ₫
                  </VText>
                </Box>
              }
            >
              <Box padding="4x" backgroundColor="white" hasShadow>
                <VText>{getLorem(true)}</VText>
              </Box>
            </SeparateBackgroundLayout>
          </ViewWithFooterAbsolute>
        </View>
      ),
    },
    {
      name: 'Chat',
      props: {
        ChatBox: { messages: 'ArrayOfObject' },
        ChatInput: { placeholder: 'String', onSend: 'Function' },
        Avatar: { name: 'String' },
      },
      useExample({ action }) {
        // A fixed moment, so the chat looks the same whenever the page is opened. Date.UTC counts
        // months from 0, which makes the second argument January. It returns milliseconds, so
        // adding 240000 puts the reply four minutes later, at 3:46 UTC.
        const time = Date.UTC(2027, 0, 1, 3, 42);
        // The second message carries mine, which marks it as the reader's own side of the talk;
        // the first goes without it. The input is handed to ChatBox as a child. What is sent goes
        // to the action only, and the list is written out here, so a new message does not join it.
        return (
          <>
            <ChatBox
              messages={[
                { id: 1, username: 'saigon_coin', text: 'Xin chào! Bạn chuyển khoản giúp mình nhé.', time },
                { id: 2, username: 'linh', text: 'Đã chuyển rồi ạ.', mine: true, time: time + 240000 },
              ]}
            >
              <ChatInput placeholder="Write a message" onSend={action('onSend')} />
            </ChatBox>
            <Avatar name="linh" mine />
          </>
        );
      },
    },
    {
      name: 'ImageViewer',
      props: { image: 'String', onClose: 'Function' },
      // The viewer is given a box 420 high to fill. Closing only reports to the action: no state
      // here removes the viewer, so it remains on the page.
      useExample: ({ action }) => (
        <View style={{ height: 420 }}>
          <ImageViewer image={SAMPLE_PICTURE} onClose={action('onClose')} />
        </View>
      ),
    },
    {
      name: 'Kit VideoModal',
      props: { url: 'String' },
      // Whether the modal is open is not kept here. The button asks for it through the handle that
      // VideoModal puts in the ref.
      useExample() {
        // The ref is null until VideoModal has mounted, and the optional call makes a press do
        // nothing in that case. A ref keeps the same object between renders, so the button always
        // reaches the current handle.
        const video = useRef<OpenHandle>(null);
        return (
          <>
            <Button title="Open" onPress={() => video.current?.open()} />
            <VideoModal ref={video} url={SAMPLE_VIDEO} />
          </>
        );
      },
    },
  ],
};
