import { useApolloClient } from "@apollo/client/react";
import { useEffect, useEffectEvent, useState } from "react";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { loadCampaignCardInformations } from "../campaign-cards/campaignCardInformation";

/** Stands for a card whose information hasn't come with the others, and asks for it once more. */
export const MissingCardInformation = ({ campaignId }: { campaignId: string }) => {
  const client = useApolloClient();
  const [isMissing, setIsMissing] = useState(false);
  // What arrives puts the card in this place.
  const load = () =>
    loadCampaignCardInformations(client, [campaignId])
      .catch(() => {})
      .then(() => setIsMissing(true));
  const start = useEffectEvent(load);
  useEffect(() => void start(), []);

  return (
    <div className="grid h-66 place-items-center">
      {isMissing ? <QueryError size="small" onRetry={load} /> : <Loader />}
    </div>
  );
};
