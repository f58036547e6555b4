/*
 * Shows the ways of moving about: breadcrumbs, two kinds of tabs, a stepper and a warning on
 * leaving a form. The plain tabs are driven by local state, whereas the route tabs take theirs
 * from the address, so the two never affect each other. The unsaved flag links the last button to
 * RouteLeaveModalWarning, which is told through it whether to prompt.
 */
import { useState } from "react";
import { Button } from "../../ui/controls/Button";
import { Stepper } from "../../ui/funnel/Stepper";
import { BreadcrumbNav, type BreadcrumbItem } from "../../ui/navigation/BreadcrumbNav";
import { RouteLeaveModalWarning } from "../../ui/navigation/RouteLeaveModalWarning";
import { RouteTab } from "../../ui/navigation/RouteTab";
import { RouteTabCount } from "../../ui/navigation/RouteTabCount";
import { RouteTabs } from "../../ui/navigation/RouteTabs";
import { Tabs } from "../../ui/navigation/Tabs";
import { Specimen } from "../Specimen";

/**
 * The last item has no link, as it stands for the page one is on. The other two lead to ".", so
 * following them stays on the current route.
 */
const breadcrumb: BreadcrumbItem[] = [
  { label: "Events", link: { to: "." } },
  { label: "Summer party", link: { to: "." } },
  { label: "Participants" },
];

/**
 * The four route tabs share the address "." and differ only in their hash. That is why includeHash
 * is set on each of them: without it, the path alone could not tell which one is active.
 */
const Navigation = () => {
  // False at first, so leaving does not prompt until the button has been pressed; pressing it
  // again takes the prompt away.
  const [unsaved, setUnsaved] = useState(false);
  // Index of the selected plain tab. It is compared with each position, so one tab at most is
  // selected.
  const [tab, setTab] = useState(0);
  return (
    <>
      <Specimen title="breadcrumb">
        <BreadcrumbNav breadcrumb={breadcrumb} />
        <div className="group w-full rounded-xl bg-neutral-dark px-4 pt-4">
          <div className="cover" />
          <BreadcrumbNav breadcrumb={breadcrumb} />
        </div>
      </Specimen>
      <Specimen title="Tabs: without an address">
        <Tabs
          className="w-full"
          options={["Posts", "Archives", "Drafts"].map((label, index) => ({
            label,
            selected: index === tab,
            // The index is captured per tab, so "Archives" sets 1. For that same index the next
            // line spreads a tooltip; for the others it spreads false, which adds no property at
            // all.
            onClick: () => setTab(index),
            ...(index === 1 && { tooltip: "What is no longer shown" }),
            disabled: index === 2,
          }))}
        />
      </Specimen>
      <Specimen title="tabs">
        <RouteTabs className="w-full" aria-label="Users">
          <RouteTab to="." search hash="" icon="UserOutline" activeOptions={{ includeHash: true }}>
            Employees <RouteTabCount>12</RouteTabCount>
          </RouteTab>
          <RouteTab to="." search hash="waiting" activeOptions={{ includeHash: true }}>
            Waiting <RouteTabCount variant="chip">3</RouteTabCount>
          </RouteTab>
          <RouteTab to="." search hash="archive" activeOptions={{ includeHash: true }}>
            {({ isActive }) => (isActive ? "Archive, open" : "Archive")}
          </RouteTab>
          <RouteTab to="." search hash="closed" activeOptions={{ includeHash: true }} disabled>
            Closed
          </RouteTab>
        </RouteTabs>
      </Specimen>
      <Specimen title="steps">
        <Stepper
          aria-label="Steps"
          current="access"
          items={[
            { id: "event", title: "Event", onClick: () => undefined },
            { id: "access", title: "Access" },
            { id: "sessions", title: "Sessions with a long name" },
          ]}
        />
      </Specimen>
      <Specimen title="leaving a form">
        <Button variant="stroke" onClick={() => setUnsaved(!unsaved)}>
          {unsaved ? "Unsaved changes" : "Nothing to save"}
        </Button>
        <RouteLeaveModalWarning shouldPrompt={unsaved} />
      </Specimen>
    </>
  );
};

export default Navigation;
