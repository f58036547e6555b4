/** What the stories service tells of a story. */
export interface Story {
  id?: number | string;
  group_id?: number | string;
  actionUrl?: string | null;
  name?: string | null;
  seen?: boolean;
  title?: string | null;
}

export interface StoriesOptions {
  token: string;
  segments: string[];
  events: {
    loaded: () => void;
    storyViewed: (story: Story) => void;
    actionClicked: (story: Story) => void;
  };
  [displayOption: string]: unknown;
}

export interface StoriesWidget extends HTMLElement {
  init: (options: StoriesOptions) => void;
  /** Leaves the story that covers the screen. */
  close?: () => void;
}

const name = "storyly-web";

/** The page of a deployment that uses the service brings its element, perhaps after this screen. */
export const createStoriesWidget = async (): Promise<StoriesWidget> => {
  await customElements.whenDefined(name);
  return document.createElement(name) as StoriesWidget;
};
