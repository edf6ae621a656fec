/*
 * Gathers the features around proving who a user is into one list. An entry such as
 * bankVerification is a function that takes the sandbox and adds its own addresses and switches,
 * so a new feature has to be listed here as well.
 */
import { accountAlerts } from './accountAlerts';
import { advancedDocuments } from './advancedDocuments';
import { appVersions } from './appVersions';
import { bankVerification } from './bankVerification';
import { basicDocuments } from './basicDocuments';
import { documents } from './documents';
import { examplePictures } from './examplePictures';
import { liveness } from './liveness';
import { ownCamera } from './ownCamera';
import { phoneNumbers } from './phoneNumbers';
import { providers } from './providers';
import { ratings } from './ratings';
import { shareKyc } from './shareKyc';

export const verification = [
  documents,
  basicDocuments,
  examplePictures,
  advancedDocuments,
  phoneNumbers,
  shareKyc,
  ownCamera,
  liveness,
  providers,
  appVersions,
  accountAlerts,
  bankVerification,
  ratings,
];
