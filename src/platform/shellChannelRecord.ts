/** How the website in a frame and the older phone app around it speak in a browser, where neither reaches into the other. */

/** The website goes somewhere. What the page says otherwise is plain text. */
export interface PageMove {
  address: string;
  /** It is there already. */
  isOpen?: boolean;
  /** The address is none of ours. The page stays, and the app around it decides. */
  isOutside?: boolean;
}

/** A text for the page's `handleMessageFromNative`. */
export interface ShellSays {
  fromShell: string;
}
