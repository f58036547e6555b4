import { IdeaFrame } from "./IdeaFrame";

export const SuggestionPage = () => <IdeaFrame form="userIdea" />;
