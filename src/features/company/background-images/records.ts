/** Pictures that the operator lays behind one place of the app; an empty text where there is none. */
export interface BackgroundImages {
  top_image_url: string;
  bottom_image_url: string;
}
