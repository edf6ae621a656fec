import type { NftText } from './translator/keys';

/** As the server says it: on sale, on sale later, all sold, sale ended. */
export type ProjectStatus = 'ongoing' | 'coming_soon' | 'sold_out' | 'closed';

/** A project as the server sends it. */
export interface ServerProject {
  /** The same digits as `nft_id`, as text. */
  id: string;
  nft_id: string;
  status: ProjectStatus;
  /** The code of the coin that its NFTs are: "artuvotokenid2". */
  nft_name: string;
  /** USDT for one NFT. */
  price: string;
  /** What one NFT is thought to be worth, in USDT; may be empty. */
  estimated_price?: string | null;
  /** Unix seconds; empty until the day is settled. */
  release_date_timestamp?: number | null;
  /** How many are still for sale. */
  available_quantity: string;
}

/** The languages that projects are written in. */
export type NftLocale = 'en' | 'vi';

interface ProjectPicture {
  src: string;
}

export interface ProjectLink {
  label: NftText;
  href?: string | Partial<Record<NftLocale, string>>;
}

/** Something that an author made before. */
export interface ProjectProduct {
  /** Of its video. */
  id: string;
  image: ProjectPicture;
  /** As it is called everywhere; may be empty. */
  title: string;
}

export interface ProjectAuthor {
  about: { type: NftText; name: NftText; avatar: ProjectPicture; description: NftText[] };
  products: ProjectProduct[];
}

/** Who made a project, and what they are known for: videos, or one picture. */
export interface CrewInfo {
  background: string;
  type: NftText;
  name: NftText;
  description: NftText[];
  products?: Pick<ProjectProduct, 'id' | 'title'>[] | string;
}

/** What the app itself knows of a project: texts by their keys, pictures by their paths. */
export interface BuiltInProject {
  /** The server's `nft_id`. */
  id: string;
  /** What it is, such as a film; stands before the name. */
  type: NftText;
  name: NftText;
  links: ProjectLink[];
  pic: Partial<Record<NftLocale, ProjectPicture>>;
  /** The growth chart, by the app's language. */
  stats: { en: ProjectPicture } & Record<string, ProjectPicture | undefined>;
  saleOff: Record<NftLocale, ProjectPicture & { height: number }>;
  description: NftText[];
  authors: [first: ProjectAuthor, second: ProjectAuthor];
  crew?: CrewInfo[];
  videoDemoId?: string;
  videoInterviewId?: string;
}

/** A project as the pages show it. One that this version of the app doesn't know has the server's fields alone. */
export type ArtuvoProjectRecord = ServerProject & Partial<BuiltInProject>;
