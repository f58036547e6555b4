import { loadScript } from "../../../core/services/loadScript";

/** What the stories service tells of a story that was seen. */
export interface SeenStory {
  story_id?: number | string;
  group?: { group_id?: number | string };
}

/** And of one whose button was pressed. */
export interface PressedStory {
  id?: number | string;
  group_id?: number | string;
  actionUrl?: string | null;
  name?: string | null;
  seen?: boolean;
  title?: string | null;
}

interface StoriesEvents {
  loaded: () => void;
  loadFailed: () => void;
  noStoryGroup: () => void;
  storyViewed: (story: SeenStory) => void;
  actionClicked: (story: PressedStory) => void;
}

interface StoriesOptions {
  token: string;
  segments: string[];
  /** How the row of stories looks. */
  props: Record<string, unknown>;
}

export interface StoriesWidget extends HTMLElement {
  on: <Name extends keyof StoriesEvents>(name: Name, listener: StoriesEvents[Name]) => void;
  /** Once for each element, when it stands on the page. */
  init: (options: StoriesOptions) => void;
  /** Leaves the story that covers the screen, if one does. */
  close: () => void;
}

const name = "storyly-web";
const address = "https://web-story.storyly.io/sdk/4.6.0/storyly-web.js";

let loading: Promise<void> | undefined;

const loadWidget = () =>
  (loading ??= new Promise<void>((resolve, reject) => {
    const script = loadScript(address, { "custom-element": name });
    script.addEventListener("load", () => resolve());
    script.addEventListener("error", () => {
      // The next visit tries again.
      loading = undefined;
      script.remove();
      reject(new Error("The stories' script could not be loaded"));
    });
  }));

/** The service's own element, which its script brings. */
export const createStoriesWidget = async (): Promise<StoriesWidget> => {
  await loadWidget();
  await customElements.whenDefined(name);
  return document.createElement(name) as StoriesWidget;
};
