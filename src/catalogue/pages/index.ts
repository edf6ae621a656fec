import type { CatalogueGroup } from '../page';
import { anchorPage, buttons } from './buttons';
import { choices } from './choices';
import { coins } from './coins';
import * as dialogs from './dialogs';
import * as disclosure from './disclosure';
import { fields } from './fields';
import { foundations } from './foundations';
import * as inputs from './inputs';
import { kitButtons } from './kitButtons';
import { kitParts } from './kitParts';
import { kitPieces } from './kitPieces';
import * as labels from './labels';
import * as layout from './layout';
import { lists } from './lists';
import { menus } from './menus';
import { panels } from './panels';
import * as pictures from './pictures';
import { questions } from './questions';
import { sharing } from './sharing';
import { tablePage } from './table';
import { texts } from './texts';
import { unfolding } from './unfolding';

/** Everything that the catalogue shows. */
export const groups: CatalogueGroup[] = [
  {
    name: 'Pieces',
    pages: [
      labels.alertPage,
      labels.badgePage,
      inputs.checkboxPage,
      dialogs.dialogPage,
      pictures.htmlPage,
      pictures.iconPage,
      pictures.imageSvgPage,
      pictures.imagePage,
      pictures.gradientPage,
      labels.lozengePage,
      dialogs.overlayPage,
      pictures.progressPage,
      inputs.radioPage,
      layout.scrollPage,
      tablePage,
      pictures.videoPage,
      layout.bubblePage,
    ],
  },
  { name: 'Layout', pages: [layout.containerCompactPage, layout.gridPage] },
  {
    name: 'Compositions',
    pages: [
      disclosure.accordionPage,
      dialogs.bottomSheetPage,
      disclosure.collapsePage,
      disclosure.copiableAreaPage,
      dialogs.errorDialogPage,
      pictures.iconWithTextPage,
      dialogs.infoPopupPage,
      inputs.inlineSelectPage,
      layout.labelWithValuePage,
      labels.loadingPage,
      labels.messagePage,
      anchorPage,
      inputs.numberFormatPage,
      inputs.paginationNextPrevPage,
      inputs.paginationPage,
      inputs.selectDropdownButtonPage,
      inputs.selectDropdownIconPage,
      inputs.selectDropdownTextPage,
      inputs.simpleInlineSelectPage,
      disclosure.tabsPage,
      dialogs.videoModalPage,
    ],
  },
  texts,
  panels,
  buttons,
  fields,
  menus,
  questions,
  lists,
  unfolding,
  coins,
  sharing,
  kitParts,
  kitPieces,
  kitButtons,
  choices,
  foundations,
];
