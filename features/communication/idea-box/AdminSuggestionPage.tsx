import { IdeaFrame } from "./IdeaFrame";

export const AdminSuggestionPage = () => <IdeaFrame form="adminIdea" />;
