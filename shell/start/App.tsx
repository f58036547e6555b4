import { ApolloProvider } from "@apollo/client/react";
import type { AnyRouter } from "@tanstack/react-router";
import { Suspense } from "react";
import { graphqlClient } from "../../core/graphql/client";
import { WindowLoader } from "../../ui/feedback/WindowLoader";
import { KeyboardScrollProvider } from "../../ui/keyboard/KeyboardScrollProvider";
import { WaitingRoomGate } from "../waiting-room/WaitingRoomGate";
import { AppRouter } from "./AppRouter";
import { DeviceAnalyticsProperties } from "./DeviceAnalyticsProperties";
import { FloatingItemsProvider } from "./FloatingItemsProvider";
import { SupportChatBoot } from "./SupportChatBoot";

/** Everything that lives as long as the page, around the routes. */
export const App = ({ router }: { router: AnyRouter }) => (
  <Suspense fallback={<WindowLoader />}>
    <KeyboardScrollProvider>
      <DeviceAnalyticsProperties />
      <SupportChatBoot />
      <WaitingRoomGate>
        <ApolloProvider client={graphqlClient}>
          <FloatingItemsProvider>
            <AppRouter router={router} />
          </FloatingItemsProvider>
        </ApolloProvider>
      </WaitingRoomGate>
    </KeyboardScrollProvider>
  </Suspense>
);
